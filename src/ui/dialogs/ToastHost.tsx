import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { hostToasts, type Toast } from './showToast';

/** Where short notices appear, also above an open dialog. What lies below can still be pressed. */
export function ToastHost() {
  const { top } = useSafeAreaInsets();
  const [toast, setToast] = useState<Toast>();
  useEffect(() => hostToasts(setToast), []);

  return (
    <View aria-live="polite" className="pointer-events-none absolute inset-x-4 z-50 items-center" style={{ top: top + 8 }}>
      {toast && (
        <View className={cn('max-w-full flex-row items-center gap-3 rounded-field px-5 py-3 shadow-card', toast.type === 'error' ? 'bg-error' : 'bg-button-icon')}>
          <Icon name={toast.type === 'error' ? 'information-outline' : 'check'} color="#fff" />
          <Text className="shrink font-medium text-sm text-white">{toast.text}</Text>
        </View>
      )}
    </View>
  );
}
