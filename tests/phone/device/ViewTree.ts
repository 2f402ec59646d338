import type { Platform } from './bundle';
import { insets, window } from './screen';

/** React's own record of what it drew. */
interface Fiber {
  return: Fiber | null;
  ref: unknown;
  memoizedProps: { ref?: unknown; onPress?: (event: object) => void } | null;
}

interface View {
  tag: number;
  view: string;
  props: Record<string, unknown>;
  children: View[];
  instance: Fiber;
  /** Animations look for this to know a native object, into which they can't look. */
  REANIMATED_MAGIC_KEY: true;
}

type EventHandler = (instance: Fiber, event: string, payload: unknown) => void;

const textOf = (view: View): string => (view.view === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join(''));
const isText = ({ view }: View) => view === 'RCTText' || view === 'RCTRawText';
const isModal = ({ view }: View) => view === 'ModalHostView' || view === 'RCTModalHostView';
const isOpenModal = (view: View) => isModal(view) && view.props.visible !== false;

/** How long a modal that fades is still there, in milliseconds. */
const fading = 400;

/** Stands for the native side that React draws on: keeps the tree of views and says that each one was laid out. */
export class ViewTree {
  private drawn: View[] = [];
  private readonly laidOut = new Set<number>();
  private send: EventHandler = () => {};
  private modals: View[] = [];
  private modalsGoneAt = 0;
  private readonly refused = new Set<number>();

  constructor(private readonly platform: Platform, private readonly onDrawn: () => void) {}

  /** iOS presents one modal at a time, or another from within it. Any other one never comes, also while the last one is still leaving. */
  private presentModals() {
    const now = this.every().filter(isOpenModal);
    const isNew = ({ tag }: View) => this.modals.every((modal) => modal.tag !== tag);
    const gone = this.modals.filter(({ tag }) => now.every((modal) => modal.tag !== tag));
    if (gone.length > 0) this.modalsGoneAt = Date.now() + (gone.some(({ props }) => props.animationType !== 'none') ? fading : 0);
    for (const modal of now.filter(isNew)) {
      const isBeside = now.some((other) => !isNew(other) && !this.every([other]).includes(modal));
      if (isBeside || gone.length > 0 || Date.now() < this.modalsGoneAt) this.refused.add(modal.tag);
    }
    this.modals = now;
  }

  /** A changed view is a copy, as on the phone. */
  private copy = (view: View, children = view.children, props = {}): View =>
    ({ ...view, children: [...children], props: { ...view.props, ...props } });

  private layOut = (view: View) => {
    if (!this.laidOut.has(view.tag)) {
      this.laidOut.add(view.tag);
      if (view.view === 'RNCSafeAreaProvider') this.send(view.instance, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...window } });
      if (/^RNMaps.*MapView$/.test(view.view)) this.send(view.instance, 'topMapReady', {});
      if (view.props.onLayout) this.send(view.instance, 'topLayout', { target: view.tag, layout: { x: 0, y: 0, width: window.width, height: 700 } });
    }
    if (isModal(view) && !isOpenModal(view)) this.send(view.instance, 'topDismiss', {});
    view.children.forEach(this.layOut);
  };

  private readonly operations = {
    createNode: (tag: number, view: string, _root: number, props: View['props'], instance: Fiber): View =>
      ({ tag, view, props: { ...props }, children: [], instance, REANIMATED_MAGIC_KEY: true }),
    cloneNode: (view: View) => this.copy(view),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => this.copy(view, children),
    cloneNodeWithNewProps: (view: View, props: object) => this.copy(view, undefined, props),
    cloneNodeWithNewChildrenAndProps: (view: View, first: View[] | object, second?: object) =>
      Array.isArray(first) ? this.copy(view, first, second) : this.copy(view, [], first),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, set: View[]) => {
      this.drawn = set;
      if (this.platform === 'ios') this.presentModals();
      this.onDrawn();
      setTimeout(() => set.forEach(this.layOut), 0);
    },
    registerEventHandler: (handler: EventHandler) => {
      this.send = handler;
    },
    hasViewManagerConfig: () => true,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  /** What React draws with. */
  readonly manager = new Proxy(this.operations, { get: (known, key) => Reflect.get(known, key) ?? (() => undefined) });

  private every(views = this.drawn): View[] {
    return views.flatMap((view) => (this.refused.has(view.tag) ? [] : [view, ...this.every(view.children)]));
  }

  texts = (views = this.drawn) => {
    const collect = (view: View): string[] => (this.refused.has(view.tag) ? [] : isText(view) ? [textOf(view)] : view.children.flatMap(collect));
    return views.flatMap(collect).filter(Boolean);
  };

  /** What the open screen says below its header. The menu and the screens that are kept for later say much of the same. */
  textsOfScreen = () => {
    const isKept = ({ props }: View) => props.activityState === 0;
    const screens = (view: View): View[] => (isKept(view) ? [] : view.props.role === 'main' ? [view] : view.children.flatMap(screens));
    const withoutHeader = (view: View): View => this.copy(view, view.children.filter(({ props }) => props.testID !== 'header').map(withoutHeader));
    return this.texts(this.drawn.flatMap(screens).slice(-1).map(withoutHeader));
  };

  /** Presses what bears this label or text, as a screen reader does. */
  press = (label: string) => {
    const marker = this.every().find(({ view, props }) => view.endsWith('Marker') && props.title === label);
    if (marker) return marker.instance.memoizedProps?.onPress?.({ nativeEvent: {} });
    const shows = (view: View) => view.props.accessibilityLabel === label || (isText(view) && textOf(view) === label);
    const pressed = this.every().filter((view) => view.props.onClick && this.every([view]).some(shows)).at(-1);
    if (!pressed) throw new Error(`Nothing to press is called "${label}". There is: ${this.texts().join(' | ')}`);
    this.send(pressed.instance, 'topClick', {});
  };

  /** The system takes the screen away and says so, unless the app has forbidden it: then it says that. */
  swipeBack = () => {
    const screen = this.every().findLast(({ view, props }) => view === 'RNSScreen' && props.activityState !== 0);
    if (screen) this.send(screen.instance, screen.props.preventNativeDismiss ? 'topNativeDismissCancelled' : 'topDismissed', { dismissCount: 1 });
  };

  private field = (label: string) => {
    const field = this.every().findLast(({ props }) => 'mostRecentEventCount' in props && [props.accessibilityLabel, props.placeholder].includes(label));
    if (!field) throw new Error(`No field is called "${label}". There is: ${this.texts().join(' | ')}`);
    return field;
  };

  valueOf = (label: string) => this.field(label).props.text;

  type = (label: string, text: string) => {
    const { instance, tag } = this.field(label);
    this.send(instance, 'topChange', { target: tag, text, eventCount: 1 });
  };

  /** What the app gave to one of its components as `ref`: the first that fits, from the outermost views inwards. */
  findRef<Ref>(fits: (ref: unknown) => ref is Ref): Ref | undefined {
    for (const { instance } of this.every()) {
      for (let fiber: Fiber | null = instance; fiber; fiber = fiber.return) {
        const ref = fiber.memoizedProps?.ref ?? fiber.ref;
        if (fits(ref)) return ref;
      }
    }
    return undefined;
  }
}
