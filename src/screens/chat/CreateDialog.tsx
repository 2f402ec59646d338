import type { FoundMember } from '@/api/search';
import { navigationService } from '@/navigation/navigationService';
import { useFound } from '@/state/search/useFound';
import { isMe } from '@/state/session/me';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { SearchList } from '@/ui/lists/SearchList';
import { fullName } from '@/ui/people/fullName';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { UserListItem } from '@/ui/people/UserListItem';
import { RoundButton } from '@/ui/press/RoundButton';

export function CreateDialog() {
  const { messages } = useLanguage();
  const { search, ...found } = useFound('newDialog', 10);
  return (
    <Layout headerComponent={<BackButton title={messages.newConversation} route={['Dialogs', { screen: 'Dialogs' }]} />}>
      <SearchList pause={500} list={{ ...found, items: found.items.filter((member) => !isMe(member)) }} onSearch={search} renderItem={(member) => <Hit member={member} />} />
    </Layout>
  );
}

function Hit({ member }: { member: FoundMember }) {
  const { profileDetails } = useLanguage();
  const openPage = useMemberPage(member._id);
  const name = fullName(member);
  return (
    <UserListItem
      name={name}
      photo={member.photo}
      lines={[member.zorv?.[0]?.zorvelname, member.wohnort]}
      onPress={openPage}
      rightBlock={
        <RoundButton
          icon="send-outline"
          label={`${profileDetails.sendMessageLabel}: ${name}`}
          onPress={() => navigationService.navigate('DialogPanel', { userId: member._id, receiver: member })}
          className="self-center"
        />
      }
    />
  );
}
