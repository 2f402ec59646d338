import { lazyScreen } from '@/ui/frame/lazyScreen';

/** The chat with a member. The list of dialogs loads it ahead. */
export const DialogPanel = lazyScreen(async () => (await import('./DialogPanelScreen')).DialogPanelScreen);
