import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { sendReportRequest } from '@/state/requests/requestsActions';
import { useAppDispatch } from '@/state/store';
import { useOwnRecord } from '@/state/users/useOwnRecord';
import { updateUserRequest } from '@/state/users/usersActions';
import { answered } from '@/state/actions/watch';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { useWayBack } from '@/ui/frame/useWayBack';
import { leaveAsSent } from '@/ui/dialogs/leaveAsSent';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Input } from '@/ui/fields/Input';
import { useKept } from '@/ui/fields/useKept';
import { fullName } from '@/ui/people/fullName';
import { MemberHeader } from '@/ui/people/MemberHeader';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

const nothing = { ticked: [], message: '' };

const toggled = <Entry,>(entries: readonly Entry[], entry: Entry) =>
  entries.includes(entry) ? entries.filter((other) => other !== entry) : [...entries, entry];

/** Reports a member to the association, or hides what that member writes. */
export function UserReportScreen() {
  const { screenTitles } = useLanguage();
  const { user, backRoute } = useRouteParams<'Details', 'Report'>();
  const navigation = useNavigation();
  const goBack = useWayBack({ isTaken: true });

  /** Leads back to the member's page, unless another screen is open by then. */
  const leave = () => {
    if (!backRoute) return goBack();
    if (navigation.isFocused()) navigationService.navigate('Details', { screen: 'Details', params: { userId: user._id, backRoute } });
  };
  return (
    <Layout headerComponent={<BackButton title={screenTitles.reportTitle} />}>
      <MemberHeader sender={user} onPress={leave} />
      <Report key={user._id} user={user} leave={leave} />
    </Layout>
  );
}

function Report({ user, leave }: { user: UserProfile; leave: () => void }) {
  const { report: { notBelongLabel, reasonsLabel }, reportScreen: texts, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const own = useOwnRecord();
  const [{ ticked, message } = nothing, setReport, sendKept] = useKept<{ ticked: readonly number[]; message: string }>(`report/${user._id}`);

  // Their order is fixed: the association knows them by number.
  const reasons = [notBelongLabel, texts.fakeProfile, texts.violations1, texts.violations2, texts.violations3, texts.violations4, texts.violations5];
  const isHidden = Boolean(own?.muteList?.includes(user._id));

  const send = async () => {
    const reasonsdesc = ticked.map((reason) => reasons[reason] ?? '');
    await sendKept<unknown>(() => dispatch(answered(sendReportRequest({ name: fullName(user), reasons: [...ticked], reasonsdesc, message }, user._id))), leaveAsSent);
    leave();
  };
  const giveUp = () => {
    setReport();
    leave();
  };
  const hideOrShow = async () => {
    await dispatch(answered(updateUserRequest(({ muteList = [] }) => ({ muteList: [...muteList.filter((id) => id !== user._id), ...(isHidden ? [] : [user._id])] }))));
    leave();
  };

  return (
    <KeyboardScrollView contentContainerClassName="gap-4 p-4">
      <View>
        {reasons.map((label, reason) => (
          <Checkbox key={label} label={label} isChecked={ticked.includes(reason)} setIsChecked={() => setReport({ message, ticked: toggled(ticked, reason) })} />
        ))}
      </View>
      <Input multiline radius={16} label={reasonsLabel} placeholder="" value={message} onChangeText={(typed) => setReport({ ticked, message: typed })} className="min-h-[100px] align-top" />
      <View>
        <ButtonBackground label={btn.sendBtn} disabled={ticked.length === 0 || message === ''} onPress={send} />
        <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={giveUp} />
        <ButtonBackground
          label={isHidden ? texts.showContent : texts.hideContent}
          disabled={!own?.name}
          background={theme.BUTTON_ICON}
          onPress={hideOrShow}
        />
      </View>
    </KeyboardScrollView>
  );
}
