import { Suspense, useState, type ComponentProps, type ReactNode } from 'react';
import { View } from 'react-native';
import { theme } from '@/platform/config';
import type { RemoteFile } from '@/platform/files/downloads';
import { useLanguage } from '@/texts/LanguageContext';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Loader } from '@/ui/frame/Loader';
import { TryAgain } from '@/ui/lists/TryAgain';
import type { NotShown as Notice } from './NotShown';

const NotShown = lazyScreen<ComponentProps<typeof Notice>>(async () => (await import('./NotShown')).NotShown);

interface LoadEvents {
  onReady: () => void;
  /** Pictures and films don't say why they failed. Without `isBroken`, the file host is asked whether the file is there. */
  onFail: (isBroken?: boolean) => void;
  /** Stands in for a file that this device can't show. */
  broken: ReactNode;
}

const isThere = ({ address }: RemoteFile) => fetch(address, { method: 'HEAD' }).then(({ ok }) => ok, () => false);

interface Props extends ComponentProps<typeof Notice> {
  children: (events: LoadEvents) => ReactNode;
}

/** Shows that a file is being loaded, and offers another try when that has failed. */
export function UntilLoaded({ file, close, children }: Props) {
  const { init } = useLanguage();
  const [state, setState] = useState<'loading' | 'ready' | 'failed' | 'broken'>('loading');
  const broken = <Suspense><NotShown file={file} close={close} /></Suspense>;
  const fail = async (isBroken?: boolean) => setState((isBroken ?? (await isThere(file))) ? 'broken' : 'failed');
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
      {children({ onReady: () => setState('ready'), onFail: fail, broken })}
      <Loader isLoading={state === 'loading'} color={theme.BACKGROUND} />
    </Suspense>
  );
}
