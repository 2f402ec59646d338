import {
  CommonActions, createNavigationContainerRef, DrawerActions, StackActions, type DrawerNavigationState, type NavigationAction, type NavigationState, type ParamListBase, type PartialState,
} from '@react-navigation/native';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import type { Destination } from './Routes';

export const navigationRef = createNavigationContainerRef();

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
function wayIn(params: object | undefined, around: State | undefined, isOpen: boolean): object | undefined {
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

/** Leads to a screen from the innermost navigator that is open on the way there: only that has to be drawn. */
function stepTo({ screen, params }: InnerPlace, around: State): NavigationAction {
  const place = around.routes.findIndex(({ name }) => name === screen);
  const inner = around.routes[place]?.state;
  const isOpen = place === around.index;
  const isCovered = (around as DrawerState).history?.some(({ type }) => type === 'drawer');
  if (isOpen && !isCovered && isInner(params) && inner?.key && !lacksFirst(inner, params.screen)) return stepTo(params, inner);
  // Some stacks have the name of their first screen. Without a target, the open one would answer.
  return { ...CommonActions.navigate(screen, wayIn(params, inner, isOpen), { pop: true }), target: around.key };
}

function openScreen({ routes, index = routes.length - 1 }: State): InnerPlace {
  const { name = '', params, state } = routes[index] ?? {};
  return { screen: name, params: state ? openScreen(state) : params };
}

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Does nothing for unknown routes, and before the container is there. */
export const navigationService = {
  navigate: (...[name, params]: Destination) => {
    const root = rootState();
    if (!root) return;
    ignoreNextTap(); // the second half of a double click would press what opens
    if (!isInner(params)) closeInnerScreens(root.routes.find((route) => route.name === name)?.state);
    navigationRef.dispatch(stepTo({ screen: name, params }, root));
  },
  /** Leaves a screen that is done with, such as a form that was sent: no way leads back to it. Where the sign-in was to lead is kept. */
  leaveFor: (...place: Destination) => {
    const [name, params] = place;
    const root = rootState();
    if (root?.type === 'stack') navigationRef.dispatch({ ...StackActions.popTo(name, params, { merge: true }), target: root.key });
    else navigationService.navigate(...place);
  },
  here: () => {
    const state = rootState();
    if (!state) return undefined;
    const { screen, params } = openScreen(state);
    return [screen, params] as Destination;
  },
  closeDrawer: () => {
    if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.closeDrawer());
  },
  toggleDrawer: () => navigationRef.dispatch(DrawerActions.toggleDrawer()),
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
