import { useLayoutEffect, useRef, type KeyboardEvent } from 'react';
import { View } from 'react-native';
import type { ArrowKeysProps } from './ArrowKeys';

const stepOf = (key: string, columns: number) => ({ ArrowDown: columns, ArrowRight: 1, ArrowUp: -columns, ArrowLeft: -1 })[key];

const onesIn = (group: Element) => Array.from(group.querySelectorAll<HTMLElement>(':is([role="radio"], [role="tab"]):not([aria-disabled="true"])'));

/** Lets the Tab key stop at one element only. An equal value isn't written again, which browsers are slow at. */
function letIn(ones: HTMLElement[], entry = ones[0]) {
  ones.forEach((one) => {
    const tabIndex = one === entry ? 0 : -1;
    if (one.getAttribute('tabindex') !== String(tabIndex)) one.tabIndex = tabIndex;
  });
}

/** The Tab key leads into the group and out of it, the arrow keys through it. */
export function ArrowKeys({ choose, columns = 1, ...view }: ArrowKeysProps) {
  const group = useRef<View>(null);
  useLayoutEffect(() => {
    const ones = onesIn(group.current as unknown as Element);
    letIn(ones, ones.find((one) => one === document.activeElement) ?? ones.find((one) => one.matches('[aria-checked="true"], [aria-selected="true"]')));
  });

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const ones = onesIn(event.currentTarget);
    const place = ones.findIndex((one) => one === event.target);
    const step = stepOf(event.key, columns);
    const next = ones.at((place + (step ?? 0)) % ones.length);
    if (place < 0 || !step || !next) return;
    event.preventDefault();
    letIn(ones, next);
    next.focus();
    if (choose) next.click();
  };
  return <View ref={group} {...view} {...{ onKeyDown }} />;
}
