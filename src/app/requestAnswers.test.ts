import { requestEvents } from '@/api/requestEvents';
import { hideResponse } from '@/state/response';
import { store } from '@/state/store';
import './requestAnswers';

test('a server that keeps a list waiting is told of once, not with each time that the list asks again', () => {
  const isToldAfter = (seconds: number) => {
    store.dispatch(hideResponse());
    jest.advanceTimersByTime(seconds * 1000);
    requestEvents.timedOut('Connection timed out');
    return store.getState().response.showResponse;
  };
  expect([20, 25, 30, 280, 600].map(isToldAfter)).toEqual([true, false, false, false, true]);
});
