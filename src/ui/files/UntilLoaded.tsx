import { Suspense, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { getConfig } from '@/platform/config';
import { Loader } from '@/ui/frame/Loader';
import { TryAgain } from '@/ui/lists/TryAgain';

const { theme } = getConfig();

interface LoadEvents {
  onReady: () => void;
  onFail: () => void;
}

/** In a dark frame: tells that a file is on its way, and lets it be asked for again when it didn't come. */
export function UntilLoaded({ children }: { children: (events: LoadEvents) => ReactNode }) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  if (state === 'failed') {
    return (
      <View className="flex-1 justify-center">
        <View className="bg-background py-4">
          <TryAgain onPress={() => setState('loading')} />
        </View>
      </View>
    );
  }
  return (
    <Suspense fallback={<Loader isLoading color={theme.BACKGROUND} />}>
      {children({ onReady: () => setState('ready'), onFail: () => setState('failed') })}
      <Loader isLoading={state === 'loading'} color={theme.BACKGROUND} />
    </Suspense>
  );
}
