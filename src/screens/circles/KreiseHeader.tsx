import { Text, View } from 'react-native';
import type { KreisRecord } from '@/api/kreise';
import { navigationService } from '@/navigation/navigationService';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { Toggle } from '@/ui/fields/Toggle';
import { Loader } from '@/ui/frame/Loader';
import { ScreenTitle } from '@/ui/frame/ScreenTitle';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { useWayBack } from '@/ui/frame/useWayBack';
import { IconButton } from '@/ui/press/IconButton';
import { Touchable } from '@/ui/press/Touchable';
import { KreisPhoto } from './KreisPhoto';

interface Props {
  kreis: KreisRecord | null;
  isMissing: boolean;
  /** Missing until the circle has loaded, and if the member can't leave it. */
  onChange?: () => unknown;
  isChanging: boolean;
}

/** The circle's name, the way to its members, and the switch to join or leave. */
export function KreiseHeader({ kreis, isMissing, onChange, isChanging }: Props) {
  const { circles, kreiseSettings } = useLanguage();
  const spoken = useSpokenNames();
  const goBack = useWayBack({});
  const { kreiseId } = useRouteParams<'KreisePostsStack', 'KreisePosts'>();
  const openInfo = () => navigationService.navigate('KreisePostsStack', { screen: 'KreiseInfoScreen', params: { kreiseId } });
  return (
    <View testID="header" className="min-h-header w-full flex-row items-center bg-surface px-1">
      <IconButton icon="chevron-left" size={32} color="#2B8FBB" label={spoken('back')} onPress={goBack} />
      {kreis ? (
        <>
          <Touchable label={kreiseSettings.subscribers} aria-hidden tabIndex={-1} onPress={openInfo} className="items-center"><KreisPhoto kreis={kreis} /></Touchable>
          <View className="ml-2 flex-1 py-1">
            <ScreenTitle numberOfLines={2} onPress={openInfo} className="font-heading-bold text-sm text-muted">{`${kreis.name ?? ''} (${kreis.sm_num ?? 0})`}</ScreenTitle>
            {onChange && (
              <View className="flex-row items-center gap-2">
                <Toggle label={circles.circlesSubscribe} value={Boolean(kreis.is_subscribed) !== isChanging} disabled={isChanging} onChange={onChange} />
                <Text className="font-regular text-sm text-muted">{circles.circlesSubscribe}</Text>
              </View>
            )}
          </View>
          <IconButton icon="cog-outline" size={32} color="#2B8FBB" label={kreiseSettings.subscribers} onPress={openInfo} />
        </>
      ) : (
        <View className="h-10 flex-1">{!isMissing && <Loader isLoading size="small" />}</View>
      )}
    </View>
  );
}
