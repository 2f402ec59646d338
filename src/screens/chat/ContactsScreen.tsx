import { useState } from 'react';
import type { UserProfile } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { clearUserContacts, contactPages, getUserContactsRequest, removeContact } from '@/state/contacts';
import { usePull } from '@/state/lists/usePull';
import { ownId } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useOwnRecord } from '@/state/users/useOwnRecord';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { useCustomNavigation } from '@/ui/frame/useCustomNavigation';
import { SearchList } from '@/ui/lists/SearchList';
import { fullName } from '@/ui/people/fullName';
import { UserListItem } from '@/ui/people/UserListItem';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { IconButton } from '@/ui/press/IconButton';

export function ContactsScreen() {
  const { screenTitles } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const { customNavigate, canNavigate } = useCustomNavigation();
  const contacts = useAppSelector((state) => state.contacts);
  const [searchkey, setSearchkey] = useState('');
  const [chosen, setChosen] = useState<UserProfile>();
  useOwnRecord(); // whoever has accepted a request since is a contact, too

  const ask = (page: number, text = searchkey) => dispatch(getUserContactsRequest({ userId: ownId(), page, limit: 20, searchkey: text }));
  const search = (text: string) => {
    if (!text.trim()) dispatch(clearUserContacts());
    setSearchkey(text);
    void ask(1, text);
  };
  const list = {
    ...contactPages.read(contacts),
    loadMore: () => void ask(contactPages.nextPage(contacts)),
    ...usePull(() => ask(1)),
  };

  const openMember = (member: UserProfile) =>
    customNavigate('Details', { screen: 'Details', params: { userId: member._id, receiver: member, backRoute: 'ContactsScreen' } });
  const renderContact = (member: UserProfile) => (
    <UserListItem
      name={fullName(member)}
      photo={member.photo}
      lines={[member.zorv?.[0]?.zorvelname, member.wohnort]}
      onPress={canNavigate('Details') ? () => openMember(member) : undefined}
      rightBlock={
        <IconButton icon="trash-can-outline" size={32} color={theme.ERROR_PRIMARY} label={`${spoken('remove')}: ${fullName(member)}`} onPress={() => setChosen(member)} />
      }
    />
  );

  return (
    <Layout headerComponent={<HeaderBar title={screenTitles.contactsTitle} />}>
      <SearchList list={list} onSearch={search} renderItem={renderContact} />
      {chosen && <RemovalQuestion contact={chosen} onClose={() => setChosen(undefined)} />}
    </Layout>
  );
}

/** The same in every language. */
function RemovalQuestion({ contact, onClose }: { contact: UserProfile; onClose: () => void }) {
  const { btn, privacy } = useLanguage();
  const dispatch = useAppDispatch();
  const remove = async () => {
    await dispatch(removeContact(contact._id));
    onClose();
  };
  return (
    <AlertModal
      showModal
      showCloseBtn
      modalHandler={onClose}
      modalTitle="Kontakt löschen?"
      message={`${fullName(contact)} aus der Kontaktliste entfernen? (Der Nutzer wird darüber nicht informiert).`}
    >
      <ButtonBackground label={privacy.settings.guestPost.yes} onPress={remove} />
      <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={onClose} />
    </AlertModal>
  );
}
