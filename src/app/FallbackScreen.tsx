/*
 * Draws the last-resort error page: logo, short notice, a mail link to support and the app
 * version. Its texts are literals and its top inset comes from a constant instead of a hook, so
 * neither depends on a provider above it. The support address is looked up on each render, from
 * the store if that can be loaded and from the environment otherwise.
 */
import { Text, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { getAppVersion } from '@/platform/device/appVersion';
import { environment } from '@/platform/environment';
import { Logo } from '@/ui/frame/Logo';
import { TextLink } from '@/ui/press/TextLink';

/** The store may be what has failed. Then the address of the build has to do. */
function supportAddress() {
  // The store is required inside the try because a static import would run its module before this
  // one, and a failure there could not be caught here.
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports
    const { store } = require('@/state/store') as typeof import('@/state/store');
    return store.getState().common.support_email;
  } catch {
    // Reached when loading the module throws as well as when reading its state does.
    return environment.SUPPORT_EMAIL ?? '';
  }
}

/** Stands outside the language context, so its texts are English. */
export function FallbackScreen() {
  const address = supportAddress();
  return (
    <View className="flex-1 bg-background p-10" style={{ paddingTop: 40 + (initialWindowMetrics?.insets.top ?? 0) }}>
      <View className="items-center">
        <Logo />
      </View>
      <Text role="heading" className="mb-1 font-heading-bold text-3xl text-text">
        Ooops!
      </Text>
      <Text className="mb-6 font-regular text-xl text-text">An error occured</Text>
      <Text className="mb-2 font-regular text-base text-text">
        Please contact{' '}
        <TextLink address={`mailto:${address}`} className="text-[#007AFF]">
          {address}
        </TextLink>
      </Text>
      <Text className="font-regular text-sm text-muted">App version: {getAppVersion()}</Text>
    </View>
  );
}
