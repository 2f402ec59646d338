import { clsx, type ClassValue } from 'clsx';
import { extendTailwindMerge } from 'tailwind-merge';

const merge = extendTailwindMerge({
  extend: { theme: { spacing: ['touch', 'field', 'header'], borderRadius: ['tile', 'card', 'field'] } },
  // A font's name says its weight, so "font-bold" takes the place of "font-regular".
  override: { classGroups: { 'font-weight': [] } },
});

/** Joins class names; of two that set the same property the later one wins. */
export const cn = (...items: ClassValue[]) => merge(clsx(items));
