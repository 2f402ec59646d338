import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { navigationRef } from '@/navigation/navigationService';

/** Starts a screen afresh with every visit. A server that is down for a while ends no visit. */
export function UnmountOnBlur({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const [isThere, setIsThere] = useState(() => navigation.isFocused());
  useEffect(() => navigation.addListener('focus', () => setIsThere(true)), [navigation]);
  useEffect(() => navigation.addListener('blur', () => setIsThere(navigationRef.getCurrentRoute()?.name === 'ServerIsDown')), [navigation]);
  return isThere ? children : null;
}
