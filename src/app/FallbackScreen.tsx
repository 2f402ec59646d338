import { Text, View } from 'react-native';
import { getAppVersion } from '@/platform/appVersion';
import { environment } from '@/platform/environment';
import { Logo } from '@/ui/Logo';
import { TextLink } from '@/ui/TextLink';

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
    <View className="flex-1 items-center justify-center bg-background p-8">
      <Logo />
      <Text role="heading" className="mb-2 text-center font-heading-bold text-2xl text-text">
        Ooops!
      </Text>
      <Text className="text-center font-regular text-base text-text">An error occured</Text>
      <Text className="mt-6 text-center font-regular text-base text-text">
        Please contact <TextLink address={`mailto:${address}`}>{address}</TextLink>
      </Text>
      <Text className="mt-2 text-center font-regular text-sm text-muted">App version: {getAppVersion()}</Text>
    </View>
  );
}
