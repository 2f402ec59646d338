import { AppState } from 'react-native';
import { store } from '@/state/store';
import { getOwnerProfileRequest } from './usersActions';

function readAnew() {
  const { user } = store.getState().users;
  // Who is asked to check the birthday has just come from that question, and would be asked again.
  if (user && !user.askForBirthday) store.dispatch(getOwnerProfileRequest(user._id, true));
}

/**
 * For the screens that show and save a part of the own record: `useFocusEffect(followOwnRecord)`. It may have been changed on
 * another device, and the next save would undo that.
 */
export function followOwnRecord() {
  readAnew();
  const returns = AppState.addEventListener('change', (state) => state === 'active' && readAnew());
  return () => returns.remove();
}
