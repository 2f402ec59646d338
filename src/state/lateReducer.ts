import type { Reducer } from '@reduxjs/toolkit';

/** For a part of the state that only some screens need: it holds its initial value until they have loaded its reducer. */
export function lateReducer<State>(initialState: State) {
  let reduce: Reducer<State> = (state = initialState) => state;
  const reducer: Reducer<State> = (state, action) => reduce(state, action);
  return Object.assign(reducer, {
    load: (loaded: Reducer<State>) => {
      reduce = loaded;
    },
  });
}
