import { lazy, type ComponentType } from 'react';

const pause = () => new Promise((resolve) => setTimeout(resolve, 2000));

/** Loads a screen when it's first drawn. On a train its file may fail to arrive: it's asked for until it's there. */
export function lazyScreen<Props extends object = object>(load: () => Promise<ComponentType<Props>>) {
  const untilThere = async (): Promise<{ default: ComponentType<Props> }> => {
    try {
      return { default: await load() };
    } catch {
      await pause();
      return untilThere();
    }
  };
  return lazy(untilThere);
}
