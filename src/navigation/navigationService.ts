import {
  CommonActions, createNavigationContainerRef, DrawerActions, StackActions, type DrawerNavigationState, type NavigationAction, type NavigationState, type ParamListBase, type PartialState,
} from '@react-navigation/native';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import type { Destination } from './Routes';

/** The one navigation container, for code that has no screen around it. */
export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();

interface InnerPlace {
  screen: string;
  params?: object;
  alone?: boolean;
}

const isInner = (params?: object): params is InnerPlace => params !== undefined && 'screen' in params;

type DrawerState = DrawerNavigationState<ParamListBase>;
type State = NavigationState | PartialState<NavigationState>;

/** Whoever was opened alone leaves behind a stack without its first screen. */
const lacksFirst = ({ type, routeNames: [first] = [], routes }: State, screen: string) =>
  type === 'stack' && screen === first && routes.every(({ name }) => name !== first);

/**
 * Goes back to a screen that is there already, as it was left, or lays it on its stack. `around` is the navigator that holds
 * it, once there is one.
 */
function wayIn(params: object | undefined, around?: State, isOpen = false): object | undefined {
  if (!isInner(params)) return params;
  const { screen, alone } = params;
  const told = wayIn(params.params, around?.routes.find(({ name }) => name === screen)?.state, isOpen);
  const isOnlyOne = (alone && !isOpen) || (around && lacksFirst(around, screen));
  return isOnlyOne ? { state: { routes: [{ name: screen, params: told }] } } : { screen, params: told, initial: false, pop: true };
}

/** By its name alone, a stack is opened at its first screen. */
function closeInnerScreens(inner?: State) {
  if (inner?.type === 'stack' && inner.key && inner.index) navigationRef.dispatch({ ...StackActions.popToTop(), target: inner.key });
}

/** The way from one screen of an open stack to the next: the stack alone has to be drawn anew, and once. */
function stepOn(params: object | undefined, around?: State): NavigationAction | undefined {
  if (!isInner(params) || !around?.key || lacksFirst(around, params.screen)) return undefined;
  const { screen, params: told } = params;
  const open = around.routes[around.index ?? -1];
  const deeper = open?.name === screen ? stepOn(told, open.state) : undefined;
  const inner = around.routes.find(({ name }) => name === screen)?.state;
  return deeper ?? { ...CommonActions.navigate(screen, wayIn(told, inner, true), { pop: true }), target: around.key };
}

function openScreen({ routes, index = routes.length - 1 }: State): InnerPlace {
  const { name = '', params, state } = routes[index] ?? {};
  return { screen: name, params: state ? openScreen(state) : params };
}

/** Before the container stands, and for a route that it doesn't know, nothing happens. */
export const navigationService = {
  navigate: (...[name, params]: Destination) => {
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (!root) return;
    ignoreNextTap(); // of a double-click on a row, the second half would press whatever opens in its place
    const place = root.routes.findIndex((route) => route.name === name);
    const inner = root.routes[place]?.state;
    if (!isInner(params)) closeInnerScreens(inner);
    const isOpen = place === root.index && !(root as DrawerState).history?.some(({ type }) => type === 'drawer');
    const step = isOpen ? stepOn(params, inner) : undefined;
    if (step) return navigationRef.dispatch(step);
    // Some stacks have the name of their first screen: without a target, the open one would answer.
    navigationRef.dispatch({ ...CommonActions.navigate(name, wayIn(params, inner, place === root.index), { pop: true }), target: root.key });
  },
  /** From what is over, such as a form that has been sent: no way leads back to it. Where the sign-in was to lead, it still does. */
  leaveFor: (...[name, params]: Destination) => {
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (root?.type === 'stack') navigationRef.dispatch({ ...StackActions.popTo(name, params, { merge: true }), target: root.key });
    else navigationService.navigate(...([name, params] as Destination));
  },
  /** The open screen, as a way back to it. */
  here: () => {
    const state = navigationRef.getRootState();
    if (!state) return undefined;
    const { screen, params } = openScreen(state);
    return [screen, params] as Destination;
  },
  closeDrawer: () => {
    if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.closeDrawer());
  },
  toggleDrawer: () => {
    if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.toggleDrawer());
  },
  /** What was read and typed stays below it. */
  navigateToServerIsDown: () => {
    if (!navigationRef.isReady() || navigationRef.getCurrentRoute()?.name === 'ServerIsDown') return;
    navigationRef.dispatch(CommonActions.navigate('ServerIsDown', { backRoute: navigationService.here() }));
  },
};

/** For the link or push that launched the app. */
export const navigationIsReady = () =>
  new Promise<void>((resolve) => {
    if (navigationRef.isReady()) return resolve();
    const stop = navigationRef.addListener('ready', () => {
      stop();
      resolve();
    });
  });
