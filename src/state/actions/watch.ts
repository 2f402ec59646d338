import type { Action } from '@reduxjs/toolkit';
import { call, cancel, put, race, take, takeEvery, type ForkEffect } from 'redux-saga/effects';
import { captureException } from '@/platform/device/crash';
import { showResponse } from '@/state/response';
import { sessionEnded } from '@/state/session/session';
import type { AppThunk } from '@/state/store';

interface Creator<Request extends Action> {
  (...given: never[]): Request;
  type: Request['type'];
}
type Worker<Request> = (action: Request) => Generator;
type Failure<Request> = (error: unknown, request: Request) => Action;

/** For a worker whose failure shows no message, since a list or a page says it itself. */
export const quietly = <Request>(worker: Worker<Request>, failure: Failure<Request>): Worker<Request> =>
  function* (request) {
    try {
      yield* worker(request);
    } catch (error) {
      captureException(error);
      yield put(failure(error, request));
    }
  };

interface Awaited extends Action {
  callback?: { resolve(answer: unknown): void; reject(reason: unknown): void };
}

/**
 * For forms and buttons: resolves to what the worker returns, or rejects with its failure, which the caller shows.
 *
 *   await dispatch(answered(updateUserRequest({ interessen })));
 */
export const answered = <Answer = void>(request: Action): AppThunk<Promise<Answer>> => (dispatch) =>
  new Promise((resolve, reject) => void dispatch({ ...request, callback: { resolve, reject } } satisfies Awaited));

/**
 * Starts a worker for every request of this type. Its failure is reported, put into the state by the failure action, and shown in the
 * message dialog. Without the catch, one exception would end every watcher of the app.
 */
export const watchAlways = <Request extends Action>(request: Creator<Request>, worker: Worker<Request>, failure?: Failure<Request>): ForkEffect =>
  takeEvery(request.type, function* (action: Request & Awaited) {
    try {
      const answer: unknown = yield* worker(action);
      action.callback?.resolve(answer);
    } catch (error) {
      captureException(error);
      if (failure) yield put(failure(error, action));
      if (action.callback) action.callback.reject(error);
      else if (failure) yield put(showResponse(error));
    }
  });

/**
 * For requests of the signed-in member: at the end of the session, a running worker ends and changes nothing more. Its caller never hears
 * of it, and what was typed is still there after the next sign-in.
 */
export const watch = <Request extends Action>(request: Creator<Request>, worker: Worker<Request>, failure?: Failure<Request>): ForkEffect =>
  watchAlways(
    request,
    function* (action: Request) {
      const [answer, end]: unknown[] = yield race([call(worker, action), take(sessionEnded.type)]);
      if (end) yield cancel();
      return answer;
    },
    failure,
  );
