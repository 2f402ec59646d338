import { PUSH_TYPE, type PushType } from '@/api/notifications';
import type { Destination } from '@/navigation/Routes';
import { config } from '@/platform/config';
import { mentoringBadge } from '@/state/mentoring/requests';
import { feedNotices } from '@/state/notifications/notifications';
import type { RootState } from '@/state/store';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import type { DrawerIconName } from '@/ui/icons/DrawerIcon';

export interface DrawerMenuItem {
  label: keyof LanguageDictionary['drawer'];
  leadsTo: Destination;
  iconName: DrawerIconName;
  /** Shown in brackets, even if it is 0. */
  count?: (state: RootState) => number;
  /** Shown in red, unless it is 0. */
  badgeCount?: (state: RootState) => number;
  marksSeen?: readonly PushType[];
  membersOnly?: boolean;
  /** False in some editions. */
  offered?: boolean;
}

const { WITHOUT_CONTACTS, VUD_MENTORING, WUK_MENTORING } = config;

const rows: DrawerMenuItem[] = [
  {
    label: 'news',
    leadsTo: ['Posts'],
    iconName: 'newsIcon',
    badgeCount: ({ notifications: { post, event, comment } }) => post.length + event.length + comment.length,
    marksSeen: feedNotices,
  },
  {
    label: 'kreise',
    leadsTo: ['KreiseStack', { screen: 'Kreise' }],
    iconName: 'zorvelIcon',
    // If the list of circles hasn't loaded, the own record knows their number.
    count: ({ kreise, users: { user } }) => kreise.kreiseSubscribedCount ?? user?.kreise?.length ?? 0,
    membersOnly: true,
  },
  { label: 'search', leadsTo: ['Suche'], iconName: 'searchIcon', membersOnly: true },
  { label: 'map', leadsTo: ['MapScreen'], iconName: 'mapIcon', membersOnly: true },
  { label: 'calendar', leadsTo: ['Calendar', { screen: 'CalendarScreen' }], iconName: 'calendarIcon' },
  {
    label: 'mentoring',
    leadsTo: ['MentoringScreen'],
    iconName: 'mentoringIcon',
    badgeCount: ({ mentoring }) => mentoringBadge(mentoring.requests),
    membersOnly: true,
    offered: VUD_MENTORING || WUK_MENTORING,
  },
  { label: 'documents', leadsTo: ['Documents'], iconName: 'documentsIcon', membersOnly: true },
  {
    label: 'contacts',
    leadsTo: ['ContactsScreen'],
    iconName: 'contactsIcon',
    count: ({ users: { user } }) => user?.contact_list?.length ?? 0,
    membersOnly: true,
    offered: !WITHOUT_CONTACTS,
  },
  {
    label: 'requests',
    leadsTo: ['Requests'],
    iconName: 'requestsIcon',
    badgeCount: ({ notifications: { request } }) => request.length,
    marksSeen: [PUSH_TYPE.CONTACT_REQUEST],
    membersOnly: true,
    offered: !WITHOUT_CONTACTS,
  },
  { label: 'messages', leadsTo: ['Dialogs', { screen: 'Dialogs' }], iconName: 'dialogsIcon', badgeCount: ({ notifications: { message } }) => message.length },
  { label: 'profile', leadsTo: ['Profile'], iconName: 'settingsIcon' },
];

/** From top to bottom. A row is drawn if its route is there. */
export const drawerRows = rows.filter(({ offered = true }) => offered);
