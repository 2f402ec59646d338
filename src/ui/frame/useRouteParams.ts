import { useRoute } from '@react-navigation/native';
import type { InnerName, ParamsOf, RouteName, Routes } from '@/navigation/Routes';

/** The params of the open screen: `useRouteParams<'SignIn'>()`, or within a stack `useRouteParams<'Calendar', 'Event'>()`. */
export const useRouteParams = <
  Name extends RouteName,
  Screen extends InnerName<Routes[Name]> = never,
  Deeper extends InnerName<ParamsOf<Routes[Name], Screen>> = never,
>() => useRoute().params as ParamsOf<ParamsOf<Routes[Name], Screen>, Deeper>;
