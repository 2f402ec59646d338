import { Linking, Platform } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { exportEvent } from '@/api/events';
import { remoteFile, useLocalCopies } from '@/ui/files/localCopies';

/** iPhones subscribe to the event, on all others its file is downloaded and opened. */
export function useCalendarFile({ _id, title }: EventRecord) {
  const { load } = useLocalCopies();
  const address = exportEvent(_id);
  if (Platform.OS === 'ios') return () => Linking.openURL(address.replace(/^https?:\/\//, 'webcal://'));
  return () => load(remoteFile(address, `${title}.ics`, 'text/calendar'));
}
