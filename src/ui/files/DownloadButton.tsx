import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { API } from '@/api/directRequest';
import { getConfig } from '@/platform/config';
import { download, isDownloaded, openDownload, type RemoteFile } from '@/platform/downloads';
import { FileRefused } from '@/platform/FileRefused';
import { showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { confirm } from '@/ui/dialogs/confirm';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { downloadName } from './downloadName';
import { isURIEncoded } from './isURIEncoded';

const { theme } = getConfig();

interface Props {
  url: string;
  fileName?: string;
  mimetype?: string;
  /** Only the back end's own host gets them. */
  headers?: Record<string, string>;
  /** Over the button's own look and place, the parent's top right corner. */
  btnStyle?: StyleProp<ViewStyle>;
  /** Before the downloaded file is shown by an app of the system. */
  beforeOpen?: () => void;
  iconSize?: number;
  /** For files that are made anew each time. */
  alwaysDownload?: boolean;
  skipAlert?: boolean;
}

const hostOf = (address: string) => /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase();

const pause = () => new Promise((resolve) => setTimeout(resolve, 400));

/** Whether the file lies on the device already. */
function useOnDevice({ address, name, type }: RemoteFile, alwaysDownload: boolean) {
  const [onDevice, setOnDevice] = useState(false);
  useEffect(() => {
    if (alwaysDownload) return;
    let isCurrent = true;
    const tell = (answer: boolean) => {
      if (isCurrent) setOnDevice(answer);
    };
    isDownloaded({ address, name, type }).then(tell, () => tell(false));
    return () => {
      isCurrent = false;
    };
  }, [address, name, type, alwaysDownload]);
  return [onDevice, setOnDevice] as const;
}

/** A file that was asked for elsewhere doesn't push itself before what a member does by then. */
function useIsShown() {
  const shown = useRef(false);
  useEffect(() => {
    shown.current = true;
    return () => {
      shown.current = false;
    };
  }, []);
  return () => shown.current;
}

/** Downloads a file, or opens the one that was downloaded earlier. */
export function DownloadButton({
  url,
  fileName,
  mimetype: type = 'application/octet-stream',
  headers,
  btnStyle,
  beforeOpen,
  iconSize = 28,
  alwaysDownload = false,
  skipAlert = false,
}: Props) {
  const { downloads, documentsGallery, btn, global, init } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);
  const file = { address: isURIEncoded(url), name: downloadName(fileName, url), type };
  const [onDevice, setOnDevice] = useOnDevice(file, alwaysDownload);
  const isShown = useIsShown();

  const open = async () => {
    if (!openDownload) return;
    beforeOpen?.();
    await pause();
    await openDownload(file).catch((error: unknown) => console.warn('The file could not be opened.', error));
  };
  const load = async () => {
    setLoading(true);
    try {
      await download({ ...file, headers: hostOf(url) === hostOf(API) ? headers : undefined });
      setOnDevice(!alwaysDownload && openDownload !== undefined);
      if (isShown()) void open();
    } catch (error) {
      dispatch(showResponse({ message: error instanceof FileRefused ? undefined : init.overlayLabel }));
    } finally {
      setLoading(false);
    }
  };
  const press = async () => {
    if (onDevice) return open();
    const question = { title: downloads.downloadFile, message: documentsGallery.downloadConfirm, confirm: btn.ok, dismiss: global.no };
    if (skipAlert || (await confirm(question))) await load();
  };

  return (
    <Touchable
      label={onDevice ? spoken('openFile') : downloads.downloadFile}
      onPress={press}
      className="absolute right-1 top-1 z-10 h-touch w-touch items-center self-end rounded-full bg-active"
      styles={btnStyle}
    >
      {loading ? (
        <ActivityIndicator aria-label={init.title} size={iconSize > 22 ? 'large' : 'small'} color={theme.BACKGROUND} />
      ) : (
        <Icon name={onDevice ? 'tray-full' : 'download-outline'} size={iconSize} color={theme.BACKGROUND} />
      )}
    </Touchable>
  );
}
