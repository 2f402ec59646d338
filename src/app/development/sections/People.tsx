import { Text, View } from 'react-native';
import { longWord, State, wait } from '@/app/development/State';
import { theme } from '@/platform/config';
import { CommentBody } from '@/ui/comments/CommentBody';
import { AppScreens } from '@/ui/frame/useCanOpen';
import { Icon } from '@/ui/icons/Icon';
import { Like } from '@/ui/likes/Like';
import { Likes } from '@/ui/likes/Likes';
import { ContactRequestButton } from '@/ui/people/ContactRequestButton';
import { KreiseSubscriber } from '@/ui/people/KreiseSubscriber';
import { MemberHeader } from '@/ui/people/MemberHeader';
import { ReportButton } from '@/ui/people/ReportButton';
import { UserListItem } from '@/ui/people/UserListItem';
import { IconButton } from '@/ui/press/IconButton';

const remove = <IconButton icon="trash-can-outline" label="Entfernen" color={theme.ERROR_PRIMARY} onPress={wait} />;
const longName = 'Maximiliane-Charlotte Freifrau von Hohenstein-Wackerbarth';
const anna = { _id: 'anna', name: 'Anna', lastname: 'Müller', photo: 'anna.webp', wohnort: 'Berlin', zorv: [{ _id: 'berlin', status: 'aktiv', zorvelname: 'Bezirk Berlin' }] };

const offered = { Details: { screen: () => null } };

export const People = () => (
  <>
    <State name="UserListItem: full, long, name only, not to be pressed">
      <View className="-mx-4">
        <UserListItem
          name="Anna Müller"
          photo="anna.webp"
          status="aktiv"
          lines={['Berlin', 'Bezirk Berlin', <><Text className="font-medium">Regionen:</Text> Nord + 2</>]}
          badge={3}
          sign={<Icon name="chevron-right" color={theme.BUTTON_PRIMARY} />}
          onPress={wait}
        />
        <UserListItem name={longName} status="in Ausbildung" lines={[longWord, 'Garmisch-Partenkirchen']} rightBlock={remove} onPress={wait} />
        <UserListItem name="Ümit O'Brien 🎉" photo="missing.webp" onPress={wait} />
        <UserListItem name="Gabi Gast" lines={['Externer Gast', 'Eingeladen von Anna Müller']} rightBlock={remove} />
      </View>
    </State>
    <State name="KreiseSubscriber, Like">
      <View className="-mx-4">
        <KreiseSubscriber subscriber={anna} />
        <Like like={{ ...anna, date: '2026-03-02T09:05:00Z' }} />
      </View>
    </State>
    <State name="MemberHeader: full, in mentoring, long without a picture">
      <MemberHeader sender={anna} route="Posts" />
      <MemberHeader sender={anna} route="Posts" isMentoring />
      <MemberHeader sender={{ _id: '2', name: longName, zorv: [{ _id: '2', zorvelname: longWord }] }} route="Posts" />
    </State>
    <State name="CommentBody with Likes: own, of somebody who has left">
      <View className="-mx-4">
        <CommentBody comment={{ _id: 'a', commenter: { _id: '2', name: longName }, content: `Siehe https://example.org ${longWord}`, time: '2026-03-02T09:05:00Z' }} onDelete={wait}>
          <Likes kind="comment" record={{ _id: 'a', liked_users: ['bert', 'cem'] }} />
        </CommentBody>
        <CommentBody comment={{ _id: 'b', content: 'Ich ziehe um.' }}>
          <Likes kind="comment" record={{ _id: 'b' }} />
        </CommentBody>
      </View>
    </State>
    <State name="ContactRequestButton">
      <ContactRequestButton member={{ _id: 'bert', name: 'Bert' }} />
    </State>
    <State name="ReportButton">
      <AppScreens value={{ all: offered, own: offered }}>
        <ReportButton user={anna} />
        <ReportButton user={anna} backgroundColor={theme.BACKGROUND_SECONDARY} />
      </AppScreens>
    </State>
  </>
);
