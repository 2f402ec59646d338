import { navigationService } from '@/navigation/navigationService';

/** Leads from a circle that is over for the member to the list. Whoever is elsewhere by then stays there. */
export function closeKreis(kreiseId: string) {
  const here = navigationService.here();
  if (here?.[0] === 'KreisePostsStack' && here[1].params.kreiseId === kreiseId) navigationService.navigate('KreiseStack', { screen: 'Kreise' });
}
