import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';
import type { Criterion, MentoringData, MentoringProfile } from '@/api/mentoring';
import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import { config, theme } from '@/platform/config';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { answered } from '@/state/actions/watch';
import { selectCommonState } from '@/state/common';
import { getUserKreise } from '@/state/kreise/kreise';
import { canSave, profileOf } from '@/state/mentoring/profile';
import { getKreiseToPost } from '@/state/news/news';
import { over } from '@/state/records/over';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useOwnRecord } from '@/state/users/useOwnRecord';
import { changeMentoringRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { confirm } from '@/ui/dialogs/confirm';
import { Toggle } from '@/ui/fields/Toggle';
import { useKeptForm } from '@/ui/fields/useKeptForm';
import { Loader } from '@/ui/frame/Loader';
import { Button } from '@/ui/press/Button';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { Advice } from '../Advice';
import { BaseData } from '../BaseData';
import { MentorBranches } from '../MentorBranches';
import { Dropdown } from './Dropdown';
import { MentorPdf } from './MentorPdf';
import { PolicyBox } from './PolicyBox';

export function MentoringProfileScreen() {
  const user = useOwnRecord();
  return <BaseData>{(data) => (user ? <Profile user={user} data={data} /> : <Loader isLoading />)}</BaseData>;
}

/** The member's own data. Role and PDF are stored at once, everything else by the button. */
function Profile({ user, data }: { user: UserProfile; data: MentoringData }) {
  const { mentoring: { profile: texts }, mentoringScreen, btn } = useLanguage();
  const { allow_mentoring_edit } = useAppSelector(selectCommonState);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const stored = profileOf(user);
  const { isMentor, mentorPdf, ...choices } = stored;
  const change = (...given: Parameters<typeof changeMentoringRequest>) => dispatch(answered(changeMentoringRequest(...given)));

  const { values, setValues, submitForm, resetForm } = useKeptForm('mentoring/profile', {
    // Some associations need no consent.
    initialValues: { ...choices, mentoringPolicyAccepted: config.WUK_MENTORING || choices.mentoringPolicyAccepted },
    enableReinitialize: true,
    onSubmit: async (chosen, _helpers, sent) => {
      await change('mentoringUpdateProfile', (own) => over<Partial<MentoringProfile>>(profileOf(own), chosen, choices, ...sent));
      dispatch(showResponse({ title: mentoringScreen.mentoringProfile, message: mentoringScreen.profileUpdated }));
    },
  });
  const choose = (chosen: Partial<MentoringProfile>) => void setValues((all) => ({ ...all, ...chosen }));

  const changeRole = async (toMentor: boolean) => {
    await change(toMentor ? 'becomeMentor' : 'becomeMentee', { isMentor: toMentor });
    resetForm();
  };
  const leave = async () => {
    if (!(await confirm({ title: texts.deleteAccount, message: texts.deleteAccountDescr }))) return;
    await change('mentoringDeleteProfile', profileOf({}));
    resetForm();
    // Whoever leaves the programme leaves its circle, too.
    void dispatch(getUserKreise({ page: 1, query: '' }));
    void dispatch(getKreiseToPost());
    if (navigation.isFocused()) navigationService.navigate('MentoringScreen', { screen: 'InfoTab' });
  };

  const field = (type: Criterion, limit?: number) => (
    <MentorBranches type={type} options={data[type]} values={values[type]} limit={limit} onChange={(chosen) => choose({ [type]: chosen })} />
  );
  return (
    <KeyboardScrollView contentContainerClassName="gap-6 px-4 pb-10 pt-4">
      <Advice>{isMentor ? texts.mentorDescription : texts.menteeDescription}</Advice>
      {config.VUD_MENTORING && (
        <PolicyBox
          isAccepted={values.mentoringPolicyAccepted}
          onChange={() => choose({ mentoringPolicyAccepted: !values.mentoringPolicyAccepted })}
          disabled={Boolean(user.mentoringPolicyAccepted && user.mentoringRegions?.length)}
        />
      )}
      <Dropdown isMentor={isMentor} onChange={changeRole} disabled={!allow_mentoring_edit} />
      {isMentor ? (
        <>
          <View className="min-h-touch flex-row items-center gap-3">
            <Toggle label={texts.available} value={values.mentoringActive} onChange={(mentoringActive) => choose({ mentoringActive })} />
            <Text className="shrink font-regular text-base text-text">{values.mentoringActive ? texts.available : texts.unavailable}</Text>
          </View>
          {field('mentoringRegions')}
          {config.VUD_MENTORING && field('topics')}
          {field('departments')}
          <MentorPdf address={mentorPdf} onChange={(address) => change('mentoringUpdateProfile', { mentorPdf: address })} />
        </>
      ) : (
        field('mentoringRegions', 1)
      )}
      <View>
        <Button label={texts.deleteAccount} textStyle={{ color: theme.ERROR_PRIMARY }} onPress={leave} />
        <ButtonBackground label={btn.saveBtn} disabled={!canSave({ ...stored, ...values })} onPress={submitForm} />
      </View>
    </KeyboardScrollView>
  );
}
