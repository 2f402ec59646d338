import { useEffect, useRef } from 'react';
import { Pressable } from 'react-native';
import { openStore } from '@/platform/device/appStore';
import { getAppVersion } from '@/platform/device/appVersion';
import { useLanguage } from '@/texts/LanguageContext';
import { UITextView } from '@/ui/words/UITextView';
import { InfoSection } from './InfoSection';
import { useStoreUpdate } from './storeUpdate';

/** A double tap selects a word of the text; only a single one counts. */
function useSingleTap(onTap: () => void) {
  const taps = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    taps.current += 1;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (taps.current === 1) onTap();
      taps.current = 0;
    }, 500);
  };
}

export function VersionInfo() {
  const { appInfoScreen: texts } = useLanguage();
  const storeUrl = useStoreUpdate();
  const tap = useSingleTap(() => storeUrl && openStore(storeUrl));
  return (
    <Pressable role={storeUrl ? 'button' : undefined} disabled={!storeUrl} onPress={tap}>
      <InfoSection title={texts.infoSection}>
        <UITextView selectable className="font-regular text-base text-text">
          {texts.appVerison} {getAppVersion()}
        </UITextView>
        <UITextView selectable className="font-regular text-xs text-muted">{storeUrl ? texts.hasUpdate : texts.noUpdate}</UITextView>
      </InfoSection>
    </Pressable>
  );
}
