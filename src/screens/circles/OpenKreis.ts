import { lazyScreen } from '@/ui/frame/lazyScreen';

/** The feed of a circle. The list of circles loads it ahead. */
export const OpenKreis = lazyScreen(async () => (await import('./KreisePosts')).KreisePosts);
