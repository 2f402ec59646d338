import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useWayBack } from '@/ui/frame/useWayBack';

/** Leads back from a request. If another screen is open by then, the request closes below it. */
export function useClose() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const goBack = useWayBack({});
  return () => {
    if (navigation.isFocused()) return goBack();
    const stack = navigation.getState();
    if (stack?.routes.some((route) => route.key === key)) navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
  };
}
