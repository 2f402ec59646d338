import { onRequestEvents } from '@/api/requestEvents';
import { showResponse } from '@/state/response';
import { serverActions } from '@/state/server';
import { store } from '@/state/store';

onRequestEvents({
  timedOut: (message) => store.dispatch(showResponse({ message })),
  serverDown: () => {
    store.dispatch(showResponse({ message: 'no connection', immediately: true }, 'ServerIsDown'));
    store.dispatch(serverActions.setIsAlive(false));
  },
  sessionExpired: () => {},
});
