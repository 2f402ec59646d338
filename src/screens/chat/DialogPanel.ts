import { lazyScreen } from '@/ui/frame/lazyScreen';

/** The chat with one member. The list of dialogs fetches it before somebody opens one. */
export const DialogPanel = lazyScreen(async () => (await import('./DialogPanelScreen')).DialogPanelScreen);
