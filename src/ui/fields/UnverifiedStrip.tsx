import { useState } from 'react';
import { Text } from 'react-native';
import { hideConfirmation } from '@/api/profile';
import type { UnverifiedField } from '@/api/UserProfile';
import { useLanguage } from '@/texts/LanguageContext';
import { Touchable } from '@/ui/press/Touchable';
import { ReviewStrip } from './ReviewStrip';

/** Says that a field's new value waits for a confirmation by mail. Only entries with "hidden: false" are shown. */
export function UnverifiedStrip({ entry }: { entry?: UnverifiedField }) {
  const { profileDetails, formInputComponent } = useLanguage();
  const stored = entry?.hidden ?? true;
  const [{ hidden, of }, setState] = useState({ hidden: stored, of: stored });
  if (of !== stored) setState({ hidden: stored, of: stored });
  if (!entry || hidden) return null;

  const dismiss = async () => {
    if ((await hideConfirmation(entry.field)) === 'OK') setState({ hidden: true, of: stored });
  };

  return (
    <ReviewStrip>
      <Text className="shrink font-regular text-xs text-muted">{profileDetails.inReview}</Text>
      <Touchable hasText onPress={dismiss}>
        <Text className="font-regular text-xs text-muted underline">{formInputComponent.cancelConfirmation}</Text>
      </Touchable>
    </ReviewStrip>
  );
}
