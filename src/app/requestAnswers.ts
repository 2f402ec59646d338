import { onRequestEvents } from '@/api/requestEvents';
import { storage } from '@/api/storage';
import { signOutRequest } from '@/state/authActions';
import { showResponse } from '@/state/response';
import { serverActions } from '@/state/server';
import { store } from '@/state/store';

onRequestEvents({
  timedOut: (message) => store.dispatch(showResponse({ message })),
  serverDown: () => {
    store.dispatch(showResponse({ message: 'no connection', immediately: true }, 'ServerIsDown'));
    store.dispatch(serverActions.setIsAlive(false));
  },
  sessionExpired: () => {
    if (storage.getString('token')) store.dispatch(signOutRequest());
  },
});
