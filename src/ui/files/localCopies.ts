import { useEffect, useState, useSyncExternalStore } from 'react';
import { download, isDownloaded, openDownload, removeDownload, type RemoteFile } from '@/platform/files/downloads';
import { FileRefused } from '@/platform/files/FileRefused';
import { newSignal } from '@/platform/newSignal';
import { showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { currentDictionary } from '@/texts/textCatalogue';
import { confirm } from '@/ui/dialogs/confirm';
import { useIsThere } from '@/ui/frame/useIsThere';
import { downloadName } from './downloadName';
import { isURIEncoded } from './isURIEncoded';

export const remoteFile = (url: string, fileName?: string, type = 'application/octet-stream'): RemoteFile => ({
  address: isURIEncoded(url),
  name: downloadName(fileName, url),
  type,
});

/** The addresses of running downloads: a row that is drawn again finds its own. */
const running = new Set<string>();
let changes = 0;
const signal = newSignal();

function tell(change: () => void) {
  change();
  changes += 1;
  signal.tell();
}

export function useLocalCopy({ address, name, type }: RemoteFile, alwaysDownload = false) {
  const [onDevice, setOnDevice] = useState(false);
  const isLoading = useSyncExternalStore(signal.subscribe, () => running.has(address), () => false);
  const change = useSyncExternalStore(signal.subscribe, () => changes, () => 0);
  useEffect(() => {
    if (alwaysDownload || isLoading) return;
    let isCurrent = true;
    const answer = (isThere: boolean) => {
      if (isCurrent) setOnDevice(isThere);
    };
    isDownloaded({ address, name, type }).then(answer, () => answer(false));
    return () => {
      isCurrent = false;
    };
  }, [address, name, type, alwaysDownload, isLoading, change]);
  return { isLoading, onDevice: onDevice && !isLoading };
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 400));

/** For a file that no app on this device can open. */
const notShownText = async () => (await import('@/texts/sentences/notShown')).notShown[currentDictionary().key];

/** Downloads files and opens their copies. `beforeOpen` is called before an app of the system shows one. */
export function useLocalCopies(beforeOpen?: () => void) {
  const { downloads, documentsGallery, btn, global, init } = useLanguage();
  const dispatch = useAppDispatch();
  const isThere = useIsThere();

  const open = async (file: RemoteFile) => {
    if (!openDownload) return;
    beforeOpen?.();
    await pause();
    try {
      await openDownload(file);
    } catch {
      dispatch(showResponse({ message: (await notShownText()) + documentsGallery.availableInDownloads }));
    }
  };

  /** Resolves to whether the file was saved. */
  const load = async (file: RemoteFile) => {
    if (running.has(file.address)) return false;
    tell(() => running.add(file.address));
    const [answer] = await Promise.allSettled([download(file)]);
    tell(() => running.delete(file.address));
    const isSaved = answer.status === 'fulfilled';
    if (!isSaved) dispatch(showResponse({ message: answer.reason instanceof FileRefused ? undefined : init.overlayLabel }));
    else if (isThere()) void open(file); // the file would cover what the member does by now
    return isSaved;
  };

  const offer = async (file: RemoteFile) => {
    const question = { title: downloads.downloadFile, message: documentsGallery.downloadConfirm, confirm: btn.ok, dismiss: global.no };
    return (await confirm(question)) && load(file);
  };

  const remove = async (file: RemoteFile) => {
    await removeDownload?.(file);
    tell(() => {});
  };

  return { open, load, offer, remove };
}
