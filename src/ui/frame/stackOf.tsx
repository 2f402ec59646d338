import type { InnerName, InnerTable, RouteName, Routes } from '@/navigation/Routes';
import { theme } from '@/platform/config';
import { NativeStack } from '@/platform/frame/NativeStack';
import { ListedScreen, type ScreenEntry, type Screens } from './ListedScreen';

/**
 * Screens that lie on each other, the first one at the bottom: `stackOf<'Calendar'>({ CalendarScreen: {…}, Event: {…} })`, or within a tab
 * `stackOf<'Suche', 'StadtStack'>({…})`.
 */
export function stackOf<Name extends RouteName, Tab extends InnerName<Routes[Name]> = never>(screens: InnerTable<Name, Tab, ScreenEntry>) {
  const Stack = () => (
    <NativeStack.Navigator screenOptions={{ headerShown: false, fullScreenGestureEnabled: false, contentStyle: { backgroundColor: theme.BACKGROUND } }}>
      {Object.entries(screens as Screens).map(([name, entry]) => (
        <NativeStack.Screen key={name} name={name} component={entry.screen} layout={({ children }) => <ListedScreen entry={entry}>{children}</ListedScreen>} />
      ))}
    </NativeStack.Navigator>
  );
  return Object.assign(Stack, { screens: screens as Screens });
}
