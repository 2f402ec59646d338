import { useFocusEffect } from '@react-navigation/native';
import { AppState } from 'react-native';
import { store } from '@/state/store';
import { getOwnerProfileRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { Afterwards } from '@/ui/frame/Afterwards';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { profileTabs } from './profileTabs';

function readAnew() {
  const { user } = store.getState().users;
  // Who is asked to check the birthday has just come from that question, and would be asked again.
  if (user && !user.askForBirthday) store.dispatch(getOwnerProfileRequest(user._id, true));
}

/** On another device the member may have changed what stands here: the next save of a tab would undo that. */
function followOwnRecord() {
  readAnew();
  const returns = AppState.addEventListener('change', (state) => state === 'active' && readAnew());
  return () => returns.remove();
}

export function ProfileTabNavigatorView() {
  const { drawer } = useLanguage();
  useFocusEffect(followOwnRecord);
  return (
    <Layout headerComponent={<HeaderBar title={drawer.profile} />}>
      <Afterwards><TopTabs tabs={profileTabs} /></Afterwards>
    </Layout>
  );
}
