import { clsx } from 'clsx';
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { columnWidth } from './columnWidth';

/** Keeps the app in a column on wide screens. Dialogs cover the whole window. */
export function AppFrame({ children }: { children: ReactNode }) {
  const isWide = useWindowDimensions().width > columnWidth;
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardProvider>
      <View className={clsx('flex-1 items-center', isWide && 'bg-surface')}>
        {/* The strip behind the system's clock reaches beyond the column. */}
        {isWide && <View className="absolute inset-x-0 top-0 bg-button-icon" style={{ height: top }} />}
        <View className="w-full flex-1 overflow-hidden" style={{ maxWidth: columnWidth, boxShadow: isWide ? '0 0 48px rgba(0, 0, 0, 0.12)' : undefined }}>
          {children}
        </View>
      </View>
    </KeyboardProvider>
  );
}
