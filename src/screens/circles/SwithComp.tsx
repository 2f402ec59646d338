import { useState } from 'react';
import type { KreisNotificationKey, KreisRecord } from '@/api/kreise';
import { answered } from '@/state/actions/watch';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { changeKreiseSettingsRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { SelectWrapper } from '@/ui/fields/SelectWrapper';
import { useNow } from '@/ui/words/useNow';
import { choicesOf, chosenOf, isOffered } from './notificationChoices';

/** How a circle notifies the member in one way. Shows a new choice at once. */
export function SwithComp({ kreis, type }: { kreis: KreisRecord; type: KreisNotificationKey }) {
  const { kreiseSettings: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const [wished, setWished] = useState<string | number>();
  const stored = useNow((now) => chosenOf(type, kreis, user, now));
  if (!isOffered(type, kreis)) return null;

  const choices = choicesOf(type);
  const shown = choices.find(([name, value]) => (wished === undefined ? name === stored : value === wished)) ?? choices[0];
  const change = async (value: string | number) => {
    setWished(value);
    await dispatch(answered(changeKreiseSettingsRequest(kreis.id, type, value))).catch((error: unknown) => dispatch(showResponse(error)));
    setWished((now) => (now === value ? undefined : now));
  };

  return (
    <SelectWrapper value={shown?.[1]} onValueChange={(value: string | number) => void change(value)}>
      <SelectWrapper.Trigger placeholder={texts[type]}>{shown && texts[shown[0]]}</SelectWrapper.Trigger>
      <SelectWrapper.List>
        {choices.map(([name, value], index) => (
          <SelectWrapper.Item key={name} value={value} withSeparator={index < choices.length - 1}>{texts[name]}</SelectWrapper.Item>
        ))}
      </SelectWrapper.List>
    </SelectWrapper>
  );
}
