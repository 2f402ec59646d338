import { onRequestEvents } from '@/api/requestEvents';
import { storage } from '@/platform/storage';
import { signOutRequest } from '@/state/auth/authActions';
import { showResponse } from '@/state/response';
import { serverActions } from '@/state/server';
import { store } from '@/state/store';
import { getOwnerProfileRequest } from '@/state/users/usersActions';

onRequestEvents({
  timedOut: (message) => store.dispatch(showResponse({ message })),
  serverDown: () => {
    store.dispatch(serverActions.setIsAlive(false));
    // Nobody else has a screen for it, and it would close the dialog that says why nobody gets in.
    if (storage.getString('token')) store.dispatch(showResponse({ message: 'no connection', immediately: true }, 'ServerIsDown'));
  },
  sessionExpired: () => {
    if (storage.getString('token')) store.dispatch(signOutRequest());
  },
  // Whoever may no longer read the own record is told so and led out.
  sessionDoubted: () => {
    if (storage.getString('token') && !store.getState().users.userIsLoading) store.dispatch(getOwnerProfileRequest(storage.getString('userID') ?? ''));
  },
});
