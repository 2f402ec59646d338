import { useState } from 'react';
import { setKreiseSettings, type KreisNotificationKey, type KreisRecord } from '@/api/kreise';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { getOwnerProfileRequest, updateUserSuccess } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { SelectWrapper } from '@/ui/fields/SelectWrapper';
import { choicesOf, chosenOf, isOffered } from './notificationChoices';

/** How loudly a circle may call the member in one way. The choice shows from the tap on. */
export function SwithComp({ kreis, type }: { kreis: KreisRecord; type: KreisNotificationKey }) {
  const { kreiseSettings: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const [wished, setWished] = useState<string | number>();
  if (!isOffered(type, kreis)) return null;

  const choices = choicesOf(type);
  const stored = chosenOf(type, kreis, user);
  const shown = choices.find(([name, value]) => (wished === undefined ? name === stored : value === wished)) ?? choices[0];
  const change = async (value: string | number) => {
    setWished(value);
    try {
      await (typeof value === 'number' ? setKreiseSettings(value, kreis.id, type) : setKreiseSettings(0, kreis.id, type, value));
      if (!user) return;
      const period = typeof value === 'number' ? new Date(Date.now() + value * 30.5 * 86_400_000).toISOString() : value;
      dispatch(updateUserSuccess({ ...user, kreiseSettings: { ...user.kreiseSettings, [kreis.id]: { ...user.kreiseSettings?.[kreis.id], [type]: period } } }));
      dispatch(getOwnerProfileRequest(user._id));
    } catch (error) {
      dispatch(showResponse(error));
    } finally {
      setWished(undefined);
    }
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
