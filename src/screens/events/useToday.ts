import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** The app may stay open overnight. */
export function useToday() {
  const [today, setToday] = useState(() => new Date());
  useEffect(() => {
    const returns = AppState.addEventListener('change', () => setToday(new Date()));
    return () => returns.remove();
  }, []);
  return today;
}
