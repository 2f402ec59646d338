import { useEffect } from 'react';
import { storage } from '@/platform/storage/storage';
import { getAppValues, lacksSettings } from '@/state/common';
import { store, useAppSelector, type RootState } from '@/state/store';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { loadOnce } from './startUp';

const lacksOwnRecord = ({ users }: RootState) => !users.user && Boolean(storage.getString('token'));

/** Without the own record, a guest counts as a member. Without the settings, nobody is asked for the terms of use. */
const lacksBasics = (state: RootState) => lacksSettings(state) || lacksOwnRecord(state);

async function askAgain() {
  const state = store.getState();
  if (lacksOwnRecord(state) && !state.users.userIsLoading) store.dispatch(renewOwnRecord());
  if (lacksSettings(state) && !state.common.loading) await store.dispatch(getAppValues({ quiet: true, sparesServer: true }));
}

let attempt: Promise<void> | undefined;

/** One attempt at a time, with growing pauses. The returned function ends them. */
function askUntilThere() {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout>;
  const askAfter = (pause: number) => {
    timer = setTimeout(async () => {
      await (attempt ??= askAgain().finally(() => (attempt = undefined)));
      if (!isOver) askAfter(Math.min(2 * pause, 60000));
    }, pause);
  };
  askAfter(1000);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

/** Loads again what a launch or a registration couldn't, and after a lost connection all that a launch loads. */
export function useBasics(isStarted: boolean, isReachable: boolean) {
  const isServerAlive = useAppSelector(({ server }) => server.isAlive);
  const isCutOff = !isReachable || !isServerAlive;
  const areMissing = useAppSelector(lacksBasics);
  useEffect(() => (isStarted && areMissing ? askUntilThere() : undefined), [isStarted, areMissing, isCutOff]);
  useEffect(() => (isCutOff && lacksBasics(store.getState()) ? () => void loadOnce() : undefined), [isCutOff]);
}
