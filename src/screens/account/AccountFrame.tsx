import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { useAppSelector } from '@/state/store';
import { cn } from '@/ui/cn';
import { Loader } from '@/ui/frame/Loader';
import { StatusBarComponent } from '@/ui/frame/StatusBarComponent';

/** The frame of the signed-out screens. Nothing can be pressed while the back end is asked. */
export function AccountFrame({ children }: { children: ReactNode }) {
  const isLoading = useAppSelector(({ auth, authSlice }) => auth.authIsLoading || authSlice.authIsLoading);
  const { top } = useSafeAreaInsets();
  return (
    <View role="main" className="flex-1 bg-background" style={{ paddingTop: top }}>
      <StatusBarComponent />
      <KeyboardScrollView className={cn('flex-1', isLoading && 'opacity-40')} contentContainerClassName="items-center px-5 pb-[100px] pt-6">
        {children}
      </KeyboardScrollView>
      <Loader isLoading={isLoading} />
    </View>
  );
}
