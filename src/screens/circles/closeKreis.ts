import { navigationService } from '@/navigation/navigationService';

/** Leads from a circle to the list of circles, unless another screen is open by then. */
export function closeKreis(kreiseId: string) {
  const here = navigationService.here();
  if (here?.[0] === 'KreisePostsStack' && here[1].params.kreiseId === kreiseId) navigationService.navigate('KreiseStack', { screen: 'Kreise' });
}
