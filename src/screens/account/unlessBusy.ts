import type { Action } from '@reduxjs/toolkit';
import { store } from '@/state/store';

/** The loader keeps the finger from a second press, but not the Enter key. */
export function unlessBusy(request: Action) {
  if (!store.getState().auth.authIsLoading) store.dispatch(request);
}
