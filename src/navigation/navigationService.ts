import {
  CommonActions, createNavigationContainerRef, DrawerActions, StackActions, type DrawerNavigationState, type NavigationAction, type NavigationState, type ParamListBase, type PartialState,
} from '@react-navigation/native';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import type { Destination } from './Routes';

export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();

interface InnerPlace {
  screen: string;
  params?: object;
  alone?: boolean;
}

const isInner = (params?: object): params is InnerPlace => params !== undefined && 'screen' in params;

type DrawerState = DrawerNavigationState<ParamListBase>;
type State = NavigationState | PartialState<NavigationState>;

/** Whether a stack was opened at another screen than its first. */
const lacksFirst = ({ type, routeNames: [first] = [], routes }: State, screen: string) =>
  type === 'stack' && screen === first && routes.every(({ name }) => name !== first);

/** Goes back to a screen of the stack, or adds it. `around` is the navigator that holds it, once there is one. */
function wayIn(params: object | undefined, around?: State, isOpen = false): object | undefined {
  if (!isInner(params)) return params;
  const { screen, alone } = params;
  const told = wayIn(params.params, around?.routes.find(({ name }) => name === screen)?.state, isOpen);
  const isOnlyOne = (alone && !isOpen) || (around && lacksFirst(around, screen));
  return isOnlyOne ? { state: { routes: [{ name: screen, params: told }] } } : { screen, params: told, initial: false, pop: true };
}

/** A stack that is opened by its name shows its first screen. */
function closeInnerScreens(inner?: State) {
  if (inner?.type === 'stack' && inner.key && inner.index) navigationRef.dispatch({ ...StackActions.popToTop(), target: inner.key });
}

/** Leads to the next screen within the open stack, which is all that has to be drawn. */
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

/** Does nothing for unknown routes, and before the container is there. */
export const navigationService = {
  navigate: (...[name, params]: Destination) => {
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (!root) return;
    ignoreNextTap(); // the second half of a double click would press what opens
    const place = root.routes.findIndex((route) => route.name === name);
    const inner = root.routes[place]?.state;
    if (!isInner(params)) closeInnerScreens(inner);
    const isOpen = place === root.index && !(root as DrawerState).history?.some(({ type }) => type === 'drawer');
    const step = isOpen ? stepOn(params, inner) : undefined;
    if (step) return navigationRef.dispatch(step);
    // Some stacks have the name of their first screen. Without a target, the open one would answer.
    navigationRef.dispatch({ ...CommonActions.navigate(name, wayIn(params, inner, place === root.index), { pop: true }), target: root.key });
  },
  /** Leaves a screen that is done with, such as a form that was sent: no way leads back to it. Where the sign-in was to lead is kept. */
  leaveFor: (...[name, params]: Destination) => {
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (root?.type === 'stack') navigationRef.dispatch({ ...StackActions.popTo(name, params, { merge: true }), target: root.key });
    else navigationService.navigate(...([name, params] as Destination));
  },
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
  /** The open screen stays below it, with what was typed. */
  navigateToServerIsDown: () => {
    if (!navigationRef.isReady() || navigationRef.getCurrentRoute()?.name === 'ServerIsDown') return;
    navigationRef.dispatch(CommonActions.navigate('ServerIsDown', { backRoute: navigationService.here() }));
  },
};

export const navigationIsReady = () =>
  new Promise<void>((resolve) => {
    if (navigationRef.isReady()) return resolve();
    const stop = navigationRef.addListener('ready', () => {
      stop();
      resolve();
    });
  });
