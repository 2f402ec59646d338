import type { Action } from '@reduxjs/toolkit';
import { takeEvery, type ForkEffect } from 'redux-saga/effects';
import { captureException } from '@/platform/crash';

/**
 * Starts a worker for every action of the type, side by side and never cancelled. A worker that fails ends alone:
 * without this, one exception would end every watcher of the app.
 */
export const watch = <Request extends Action<string>>(
  type: Request['type'],
  worker: (action: Request) => Generator,
): ForkEffect =>
  takeEvery(type, function* (action: Request) {
    try {
      yield* worker(action);
    } catch (error) {
      captureException(error);
    }
  });
