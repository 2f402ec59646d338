/*
 * Stands in for a viewer with a message in the member's language and a button that loads the file
 * onto the device.
 */
import { Text, View } from 'react-native';
import type { RemoteFile } from '@/platform/files/downloads';
import { useLanguageContext } from '@/texts/LanguageContext';
import { notShown } from '@/texts/sentences/notShown';
import { ActionButton } from '@/ui/press/ActionButton';
import { useLocalCopies } from './localCopies';

interface Props {
  file: RemoteFile;
  /** Closes the dialog around it: iOS can't open another app's viewer above one. */
  close: () => void;
}

export function NotShown({ file, close }: Props) {
  const { language: { downloads }, langId } = useLanguageContext();
  // `close` is handed to the copies, not to the button: it runs when an app is about to open the
  // file, so the dialog stays during the download.
  const copies = useLocalCopies(close);
  return (
    <View className="items-center gap-3 bg-background px-4 py-4">
      <Text role="alert" className="text-center font-regular text-base text-muted">{notShown[langId]}</Text>
      <ActionButton text={downloads.downloadFile} onPress={() => copies.load(file)} />
    </View>
  );
}
