import { Suspense, useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { getConfig } from '@/platform/config';
import type { RemoteFile } from '@/platform/files/downloads';
import { useLanguage, useLanguageContext } from '@/texts/LanguageContext';
import { noPdf } from '@/texts/sentences/noPdf';
import { Loader } from '@/ui/frame/Loader';
import { TryAgain } from '@/ui/lists/TryAgain';
import { ActionButton } from '@/ui/press/ActionButton';
import { useLocalCopies } from './localCopies';

const { theme } = getConfig();

interface LoadEvents {
  onReady: () => void;
  onFail: (isBroken?: boolean) => void;
  /** Says that it can't be shown, and offers the download. */
  broken: ReactNode;
}

interface Viewer {
  file: RemoteFile;
  /** Closes the dialog around it, which would keep iOS from showing the file in another app. */
  close: () => void;
}

/** Perhaps another app can open it. */
function Broken({ file, close }: Viewer) {
  const { language: { downloads }, langId } = useLanguageContext();
  const copies = useLocalCopies(close);
  return (
    <View className="items-center gap-3 bg-background px-4 py-4">
      <Text role="alert" className="text-center font-regular text-base text-muted">{noPdf[langId]}</Text>
      <ActionButton text={downloads.downloadFile} onPress={() => copies.load(file)} />
    </View>
  );
}

interface Props extends Viewer {
  children: (events: LoadEvents) => ReactNode;
}

/** In a dark frame: tells that a file is on its way, and lets it be asked for again when it didn't come. */
export function UntilLoaded({ file, close, children }: Props) {
  const { init } = useLanguage();
  const [state, setState] = useState<'loading' | 'ready' | 'failed' | 'broken'>('loading');
  const broken = <Broken file={file} close={close} />;
  if (state === 'broken') return <View className="flex-1 justify-center">{broken}</View>;
  if (state === 'failed') {
    return (
      <View className="flex-1 justify-center">
        <View className="bg-background py-4">
          <TryAgain reason={init.overlayLabel} onPress={() => setState('loading')} />
        </View>
      </View>
    );
  }
  return (
    <Suspense fallback={<Loader isLoading color={theme.BACKGROUND} />}>
      {children({ onReady: () => setState('ready'), onFail: (isBroken) => setState(isBroken ? 'broken' : 'failed'), broken })}
      <Loader isLoading={state === 'loading'} color={theme.BACKGROUND} />
    </Suspense>
  );
}
