import { useRoute } from '@react-navigation/native';

type Routes = ReactNavigation.RootParamList;

/** What the open route was told: `useRouteParams<'SignIn'>()`. */
export const useRouteParams = <Name extends keyof Routes>() => useRoute().params as Routes[Name];
