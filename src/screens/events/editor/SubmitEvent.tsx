import { useWindowDimensions, View } from 'react-native';
import { theme } from '@/platform/config';
import { useMedia } from '@/state/media/useMedia';
import { useLanguage } from '@/texts/LanguageContext';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

/** On a small phone, both buttons fit without breaking a word. */
const narrow = { paddingHorizontal: 8 };

const grey = { background: '#ccc', color: theme.TEXT_PRIMARY };

/** In points. On a lower screen the document takes a line instead of a tile. */
const lowScreen = 640;

interface Props {
  /** The owner of the event's one document. */
  owner: string;
  /** Without it the button is grey. It can still be pressed: the form says what is missing, or waits for its files. */
  isValid: boolean;
  submitHandler: () => unknown;
  /** Only a stored event can be removed. */
  showRemoveEvent?: () => unknown;
}

export function SubmitEvent({ owner, isValid, submitHandler, showRemoveEvent }: Props) {
  const { btn } = useLanguage();
  const { documents } = useMedia(owner);
  const isLow = useWindowDimensions().height < lowScreen;
  return (
    <View className="w-full gap-2 border-t border-surface bg-background px-4 pt-2.5">
      <RenderAttachments owner={owner} viewType={isLow ? 'row' : 'column'} />
      <View className="flex-row items-center gap-2">
        <UploadMedia owner={owner} addPictureDisabled addVideoDisabled addPDFDisabled={documents.length > 0} wrapperStyle={{ marginBottom: 10 }} />
        <View className="flex-1"><ButtonBackground label={btn.saveAndSendBtn} containerStyle={narrow} {...(!isValid && grey)} onPress={submitHandler} /></View>
        {showRemoveEvent && <View className="w-[110px]"><ButtonBackground label={btn.clearBtn} containerStyle={narrow} background={theme.ERROR_PRIMARY} onPress={showRemoveEvent} /></View>}
      </View>
    </View>
  );
}
