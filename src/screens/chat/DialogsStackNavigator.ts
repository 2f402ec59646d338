import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';

export const DialogsStackNavigator = stackOf<'Dialogs'>({
  Dialogs: { title: ({ screenTitles }) => screenTitles.messagesTitle, screen: lazyScreen(async () => (await import('./DialogsScreen')).DialogsScreen) },
  CreateDialog: { hasArrow: true, membersOnly: true, title: ({ messages }) => messages.newConversation, screen: lazyScreen(async () => (await import('./CreateDialog')).CreateDialog) },
});
