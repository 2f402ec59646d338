import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { PUSH_TYPE } from '@/api/notifications';
import { navigationService } from '@/navigation/navigationService';
import { oncePainted } from '@/platform/device/painted';
import { selectChatUsers, selectChatUsersIsLoading } from '@/state/chat/chat';
import { getChatUsersRequest, type ChatUser } from '@/state/chat/chatActions';
import { seenNotificationsRequests } from '@/state/notifications/notifications';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage, useLanguageContext } from '@/texts/LanguageContext';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { Icon } from '@/ui/icons/Icon';
import { SearchList } from '@/ui/lists/SearchList';
import { wholeList } from '@/ui/lists/wholeList';
import { fullName } from '@/ui/people/fullName';
import { UserListItem } from '@/ui/people/UserListItem';
import { formatString } from '@/ui/words/formatString';
import { searchFor } from '@/ui/words/searchFor';
import { timeAgo } from '@/ui/words/timeAgo';
import { useNow } from '@/ui/words/useNow';
import { DialogPanel } from './DialogPanel';

function DialogItem({ user }: { user: ChatUser }) {
  const { langId } = useLanguageContext();
  const dispatch = useAppDispatch();
  const badge = useAppSelector(({ notifications }) => notifications.message.filter(({ entity }) => entity === user._id).length);
  const { time, msg } = user.lastMessage;
  const age = useNow((now) => timeAgo(time, now, langId));
  const open = () => {
    navigationService.navigate('DialogPanel', { userId: user._id, receiver: user });
    if (badge) oncePainted(() => void dispatch(seenNotificationsRequests({ type: PUSH_TYPE.MESSAGE, entityId: user._id })));
  };
  return (
    <UserListItem
      name={fullName(user)}
      photo={user.photo}
      badge={badge}
      lines={[age, formatString(90, msg) || 'Medien']}
      sign={
        <View className="h-[30px] w-[30px] items-center justify-center rounded-full bg-button-light"><Icon name="chevron-right" size={20} color="#2671D1" /></View>
      }
      onPress={open}
    />
  );
}

const load = () => void store.dispatch(getChatUsersRequest(true));

/** With whom the member has written, the newest dialog first. */
export function DialogsScreen() {
  const { screenTitles } = useLanguage();
  const users = useAppSelector(selectChatUsers);
  const isLoading = useAppSelector(selectChatUsersIsLoading);
  const failure = useAppSelector(({ chat }) => chat.getChatUsersFailed);
  const unread = useAppSelector(({ notifications }) => notifications.message.length);
  const isGuest = useAppSelector(selectUser)?.isGuest;
  const [text, setText] = useState('');
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && !isLoading) setIsPulled(false);
  useFocusEffect(load);
  const navigation = useNavigation();
  const counted = useRef(unread);
  // When somebody writes meanwhile, the menu would count a message that no row shows.
  useEffect(() => {
    if (counted.current !== unread && navigation.isFocused()) load();
    counted.current = unread;
  }, [navigation, unread]);
  useEffect(() => void DialogPanel.prepare(), []);
  const pull = () => {
    store.dispatch(getChatUsersRequest(true, 'pulled'));
    setIsPulled(true);
  };

  const isSearched = searchFor(text);
  const found = users
    .filter(({ name, lastname }) => isSearched(name) || isSearched(lastname))
    .sort((a, b) => b.lastMessage.time - a.lastMessage.time);

  const isEmpty = users.length === 0;
  const list = {
    ...wholeList(found, text),
    // What is there stays, and is brought up to date without a sign.
    loading: isLoading && (isEmpty || isPulled),
    refreshing: isPulled,
    refresh: pull,
    failed: isEmpty && Boolean(failure),
    reason: failure?.reason,
    loadMore: load,
  };
  return (
    <Layout
      headerComponent={<HeaderBar title={screenTitles.messagesTitle} addIcon={!isGuest} addEventHandler={() => navigationService.navigate('Dialogs', { screen: 'CreateDialog' })} />}
    >
      <SearchList list={list} onSearch={setText} renderItem={(user) => <DialogItem user={user} />} />
    </Layout>
  );
}
