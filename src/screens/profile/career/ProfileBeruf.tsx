import { answered } from '@/state/actions/watch';
import { store, useAppDispatch } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { confirm } from '@/ui/dialogs/confirm';
import { changedEntry } from '@/ui/lists/changedEntry';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AddButton } from '../AddButton';
import { TabPage } from '../TabPage';
import { useProfileForm } from '../useProfileForm';
import { Beruf } from './Beruf';
import { readCareer, withoutPosition, writeCareer, type Career, type FurtherPosition } from './career';
import { CurrentPosition } from './CurrentPosition';

const emptyPosition = () => ({ _id: String(Math.random()), name: '', company: '', industry: '', start: '', end: '' });

/** The current position and the ones before. */
export function ProfileBeruf() {
  const { profileBerufScreen: texts, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const { values, setValues, submitForm } = useProfileForm<Career>('career', { read: readCareer, write: (career) => ({ beruf: writeCareer(career) }) });
  const { further } = values;

  const changeCurrent = (change: Partial<Career>) => void setValues((career) => ({ ...career, ...change }));
  const changeFurther = (id: string, change: Partial<FurtherPosition>) =>
    void setValues((career) => ({ ...career, further: changedEntry(career.further, id, change) }));
  const add = () => void setValues((career) => ({ ...career, further: [...career.further, emptyPosition()] }));
  const remove = async (id: string) => {
    if (!(await confirm({ title: texts.deleteConfirm, confirm: btn.ok, dismiss: btn.cancelBtn }))) return;
    const user = selectUser(store.getState());
    const isStored = readCareer(user).further.some(({ _id }) => _id === id);
    if (isStored && user?.additionalBeruf) await dispatch(answered(updateUserRequest((own) => withoutPosition(own, id))));
    await setValues((career) => ({ ...career, further: career.further.filter(({ _id }) => _id !== id) }));
  };

  return (
    <TabPage>
      <CurrentPosition position={values} onChange={changeCurrent} />
      {further.map((position) => <Beruf key={position._id} beruf={position} onChange={changeFurther} onRemove={remove} />)}
      <AddButton to={texts.furtherActivity} onPress={add} />
      <ButtonBackground label={btn.saveBtn} disabled={further.at(-1)?.name === ''} onPress={submitForm} />
    </TabPage>
  );
}
