import { Linking, Text, View } from 'react-native';
import { getAppVersion } from '@/platform/appVersion';
import { environment } from '@/platform/environment';
import { Logo } from '@/ui/Logo';

/** The store may be what failed: then the address of the build must do. */
function supportAddress() {
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports
    const { store } = require('@/state/store') as typeof import('@/state/store');
    return store.getState().common.support_email;
  } catch {
    return environment.SUPPORT_EMAIL ?? '';
  }
}

/** Stands outside the language context, hence its fixed English texts. */
export function FallbackScreen() {
  const address = supportAddress();
  return (
    <View className="flex-1 bg-white p-10">
      <View className="items-center">
        <Logo />
      </View>
      <Text className="text-3xl">Ooops!</Text>
      <Text className="mb-4 text-xl">An error occured</Text>
      <Text className="text-base">
        Please contact{' '}
        <Text accessibilityRole="link" className="underline" style={{ color: '#007AFF' }} onPress={() => void Linking.openURL(`mailto:${address}`)}>
          {address}
        </Text>
      </Text>
      <Text className="text-base">App version: {getAppVersion()}</Text>
    </View>
  );
}
