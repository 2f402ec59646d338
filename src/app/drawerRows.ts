import type { PushType } from '@/api/notifications';
import type { Destination } from '@/navigation/Routes';
import { feedNotices } from '@/state/notifications';
import type { RootState } from '@/state/store';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import type { DrawerIconName } from '@/ui/icons/DrawerIcon';

export interface DrawerRow {
  label: keyof LanguageDictionary['drawer'];
  leadsTo: Destination;
  icon: DrawerIconName;
  /** Shown in brackets, also when it's 0. */
  count?: (state: RootState) => number;
  /** Shown in red unless it's 0. */
  badge?: (state: RootState) => number;
  /** What counts as seen with a press. */
  marksSeen?: readonly PushType[];
  /** For guests the row is grey and says why. */
  membersOnly?: boolean;
}

/** The menu, from top to bottom. A row comes with the capability that it opens. */
export const drawerRows: DrawerRow[] = [
  {
    label: 'news',
    leadsTo: ['Posts'],
    icon: 'newsIcon',
    badge: ({ notifications: { post, event, comment } }) => post.length + event.length + comment.length,
    marksSeen: feedNotices,
  },
];
