import type { BerufEntry } from '@/api/UserProfile';
import { answered } from '@/state/actions/watch';
import { store, useAppDispatch } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { confirm } from '@/ui/dialogs/confirm';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AddButton } from '../AddButton';
import { TabPage } from '../TabPage';
import { useProfileForm } from '../useProfileForm';
import { Beruf } from './Beruf';
import { readCareer, withoutPosition, writeCareer, type Career } from './career';
import { CurrentPosition } from './CurrentPosition';

const emptyPosition: BerufEntry = { name: '', company: '', industry: '', start: '', end: '' };

/** The current position and the ones before. */
export function ProfileBeruf() {
  const { profileBerufScreen: texts, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const { values, setValues, submitForm } = useProfileForm<Career>('career', { read: readCareer, write: (career) => ({ beruf: writeCareer(career) }) });
  const { further } = values;

  const changeCurrent = (change: Partial<Career>) => void setValues((career) => ({ ...career, ...change }));
  const changeFurther = (place: number, change: Partial<BerufEntry>) =>
    void setValues((career) => ({ ...career, further: career.further.map((position, index) => (index === place ? { ...position, ...change } : position)) }));
  const add = () => void setValues((career) => ({ ...career, further: [...career.further, emptyPosition] }));
  const remove = async (position: BerufEntry, place: number) => {
    if (!(await confirm({ title: texts.deleteConfirm, confirm: btn.ok, dismiss: btn.cancelBtn }))) return;
    const user = selectUser(store.getState());
    const isStored = readCareer(user).further.some(({ _id }) => _id === position._id);
    await setValues((career) => ({ ...career, further: career.further.filter((_position, index) => index !== place) }));
    if (!isStored || !user?.additionalBeruf) return;
    try {
      await dispatch(answered(updateUserRequest((own) => withoutPosition(own, position._id))));
    } catch (refusal) {
      await setValues((career) => ({ ...career, further: [...career.further.slice(0, place), position, ...career.further.slice(place)] }));
      throw refusal;
    }
  };

  return (
    <TabPage>
      <CurrentPosition position={values} onChange={changeCurrent} />
      {further.map((position, place) => (
        <Beruf key={place} beruf={position} onChange={(change) => changeFurther(place, change)} onRemove={() => remove(position, place)} />
      ))}
      <AddButton to={texts.furtherActivity} onPress={add} />
      <ButtonBackground label={btn.saveBtn} disabled={further.at(-1)?.name === ''} onPress={submitForm} />
    </TabPage>
  );
}
