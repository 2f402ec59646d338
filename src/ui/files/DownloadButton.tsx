import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { API } from '@/api/directRequest';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { remoteFile, useLocalCopies, useLocalCopy } from './localCopies';

interface Props {
  url: string;
  fileName?: string;
  mimetype?: string;
  /** Sent to the back end's own host only. */
  headers?: Record<string, string>;
  /** Changes the button's look and its place, the parent's top right corner. */
  btnStyle?: StyleProp<ViewStyle>;
  /** Called before an app of the system opens the file. */
  beforeOpen?: () => void;
  iconSize?: number;
  /** For files that the back end makes anew each time. */
  alwaysDownload?: boolean;
  skipAlert?: boolean;
}

const hostOf = (address: string) => /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase();

/** Downloads a file, or opens the one that was downloaded earlier. */
export function DownloadButton({
  url,
  fileName,
  mimetype,
  headers,
  btnStyle,
  beforeOpen,
  iconSize = 28,
  alwaysDownload = false,
  skipAlert = false,
}: Props) {
  const { downloads, init } = useLanguage();
  const spoken = useSpokenNames();
  const file = { ...remoteFile(url, fileName, mimetype), headers: hostOf(url) === hostOf(API) ? headers : undefined };
  const { isLoading, onDevice } = useLocalCopy(file, alwaysDownload);
  const copies = useLocalCopies(beforeOpen);

  const press = () => {
    if (onDevice) return copies.open(file);
    return skipAlert ? copies.load(file) : copies.offer(file);
  };

  return (
    <Touchable
      label={onDevice ? spoken('openFile') : downloads.downloadFile}
      onPress={press}
      className="absolute right-1 top-1 z-10 h-touch w-touch items-center self-end rounded-full bg-active"
      styles={btnStyle}
    >
      {isLoading ? (
        <ActivityIndicator aria-label={init.title} size={iconSize > 22 ? 'large' : 'small'} color={theme.BACKGROUND} />
      ) : (
        <Icon name={onDevice ? 'tray-full' : 'download-outline'} size={iconSize} color={theme.BACKGROUND} />
      )}
    </Touchable>
  );
}
