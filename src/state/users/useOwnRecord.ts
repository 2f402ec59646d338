import { useFocusEffect } from '@react-navigation/native';
import { store, useAppSelector } from '@/state/store';
import { renewOwnRecord } from './renewOwnRecord';
import { selectUser } from './users';

const renew = () => void store.dispatch(renewOwnRecord());

/** The own record, read anew whenever the screen opens: another device, or the association, may have changed it. */
export function useOwnRecord() {
  useFocusEffect(renew);
  return useAppSelector(selectUser);
}
