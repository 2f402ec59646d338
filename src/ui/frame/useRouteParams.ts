import { useRoute } from '@react-navigation/native';
import type { InnerName, ParamsOf, RouteName, Routes } from '@/navigation/Routes';

/** What the open screen was told: `useRouteParams<'SignIn'>()`, and inside a stack `useRouteParams<'Calendar', 'Event'>()`. */
export const useRouteParams = <
  Name extends RouteName,
  Screen extends InnerName<Routes[Name]> = never,
  Deeper extends InnerName<ParamsOf<Routes[Name], Screen>> = never,
>() => useRoute().params as ParamsOf<ParamsOf<Routes[Name], Screen>, Deeper>;
