import type { EducationEntry, UserProfile } from '@/api/UserProfile';
import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { confirm } from '@/ui/dialogs/confirm';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AddButton } from '../AddButton';
import { TabPage } from '../TabPage';
import { useProfileForm } from '../useProfileForm';
import { EducationItem } from './EducationItem';

const emptyStudy = (): EducationEntry => ({ hochschule: '', studiengang: '', abschluss: '' });
const isBlank = ({ hochschule = '', studiengang = '', abschluss = '' }: EducationEntry = {}) => !(hochschule + studiengang + abschluss).trim();

/** Each save gives them other ids. */
const read = (user: UserProfile | null) => ({ education: user?.education?.length ? user.education.map(({ id: _id, ...study }) => study) : [emptyStudy()] });

/** The last entry is emptied, not removed. */
const write = ({ education }: { education: EducationEntry[] }) => ({
  education: education.length === 1 && isBlank(education[0]) ? [] : education.map((study) => ({ ...study, id: Math.random() })),
});

export function ProfileStudium() {
  const { profileStudiumScreen: texts, profileTabs, btn } = useLanguage();
  const isStored = useAppSelector((state) => Boolean(selectUser(state)?.education?.length));
  const { values: { education }, setValues, submitForm } = useProfileForm('studies', { read, write });

  const change = (place: number, news: Partial<EducationEntry>) =>
    void setValues((all) => ({ education: all.education.map((study, index) => (index === place ? { ...study, ...news } : study)) }));
  const remove = async (place: number) => {
    if (!(await confirm({ title: texts.deleteConfirm, confirm: btn.ok, dismiss: btn.cancelBtn }))) return;
    await setValues((all) => ({ education: all.education.filter((_study, index) => index !== place) }));
  };

  return (
    <TabPage>
      {education.map((study, place) => <EducationItem key={place} study={study} place={place} onChange={change} onRemove={remove} />)}
      <AddButton to={profileTabs.studyTab} onPress={() => void setValues({ education: [...education, emptyStudy()] })} />
      <ButtonBackground label={btn.saveBtn} disabled={isBlank(education.at(-1)) && (!isStored || education.length !== 1)} onPress={submitForm} />
    </TabPage>
  );
}
