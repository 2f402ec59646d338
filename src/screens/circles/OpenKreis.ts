import { lazyScreen } from '@/ui/frame/lazyScreen';

/** The feed of one circle. The list of circles fetches it before somebody opens one. */
export const OpenKreis = lazyScreen(async () => (await import('./KreisePosts')).KreisePosts);
