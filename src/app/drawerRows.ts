import { PUSH_TYPE, type PushType } from '@/api/notifications';
import type { Destination } from '@/navigation/Routes';
import { getConfig } from '@/platform/config';
import { mentoringBadge } from '@/state/mentoring/requests';
import { feedNotices } from '@/state/notifications';
import type { RootState } from '@/state/store';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import type { DrawerIconName } from '@/ui/icons/DrawerIcon';

export interface DrawerRow {
  label: keyof LanguageDictionary['drawer'];
  leadsTo: Destination;
  icon: DrawerIconName;
  /** Shown in brackets, even if it is 0. */
  count?: (state: RootState) => number;
  /** Shown in red, unless it is 0. */
  badge?: (state: RootState) => number;
  marksSeen?: readonly PushType[];
  membersOnly?: boolean;
  /** False in some editions. */
  offered?: boolean;
}

const { WITHOUT_CONTACTS, VUD_MENTORING, WUK_MENTORING } = getConfig().config;

const rows: DrawerRow[] = [
  {
    label: 'news',
    leadsTo: ['Posts'],
    icon: 'newsIcon',
    badge: ({ notifications: { post, event, comment } }) => post.length + event.length + comment.length,
    marksSeen: feedNotices,
  },
  {
    label: 'kreise',
    leadsTo: ['KreiseStack', { screen: 'Kreise' }],
    icon: 'zorvelIcon',
    // If the list of circles hasn't loaded, the own record knows their number.
    count: ({ kreise, users: { user } }) => kreise.kreiseSubscribedCount ?? user?.kreise?.length ?? 0,
    membersOnly: true,
  },
  { label: 'search', leadsTo: ['Suche'], icon: 'searchIcon', membersOnly: true },
  { label: 'map', leadsTo: ['MapScreen'], icon: 'mapIcon', membersOnly: true },
  { label: 'calendar', leadsTo: ['Calendar', { screen: 'CalendarScreen' }], icon: 'calendarIcon' },
  {
    label: 'mentoring',
    leadsTo: ['MentoringScreen'],
    icon: 'mentoringIcon',
    badge: ({ mentoring }) => mentoringBadge(mentoring.requests),
    membersOnly: true,
    offered: VUD_MENTORING || WUK_MENTORING,
  },
  { label: 'documents', leadsTo: ['Documents'], icon: 'documentsIcon', membersOnly: true },
  {
    label: 'contacts',
    leadsTo: ['ContactsScreen'],
    icon: 'contactsIcon',
    count: ({ users: { user } }) => user?.contact_list?.length ?? 0,
    membersOnly: true,
    offered: !WITHOUT_CONTACTS,
  },
  {
    label: 'requests',
    leadsTo: ['Requests'],
    icon: 'requestsIcon',
    badge: ({ notifications: { request } }) => request.length,
    marksSeen: [PUSH_TYPE.CONTACT_REQUEST],
    membersOnly: true,
    offered: !WITHOUT_CONTACTS,
  },
  { label: 'messages', leadsTo: ['Dialogs', { screen: 'Dialogs' }], icon: 'dialogsIcon', badge: ({ notifications: { message } }) => message.length },
  { label: 'profile', leadsTo: ['Profile'], icon: 'settingsIcon' },
];

/** From top to bottom. A row is drawn if its route is there. */
export const drawerRows = rows.filter(({ offered = true }) => offered);
