import { lazy, useState, type ComponentType } from 'react';
import { renewPage } from '@/platform/device/renewPage';

const pause = () => new Promise((resolve) => setTimeout(resolve, 2000));

/** Loads the script of a screen, or of another heavy part, when it is first drawn, and tries until it has arrived. `prepare` loads it ahead. */
export function lazyScreen<Props extends object = object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => (loaded ??= await load());
  const untilThere = async (): Promise<{ default: ComponentType<Props> }> => {
    try {
      return { default: await fetch() };
    } catch {
      await renewPage();
      await pause();
      return untilThere();
    }
  };
  const Late = lazy(untilThere);

  /** React waits 0.3 s before it shows what has loaded late. A screen that is there already needn't wait. */
  function Screen(props: Props) {
    const [Shown] = useState<ComponentType<Props>>(() => loaded ?? Late);
    return <Shown {...props} />;
  }
  return Object.assign(Screen, { prepare: () => fetch().catch(() => {}) });
}
