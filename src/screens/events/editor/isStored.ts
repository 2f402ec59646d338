import type { EventFormValues } from './eventForm';

/** The association adds ids and numbers to what was typed, and writes numbers its own way. */
function holds(stored: unknown, typed: unknown): boolean {
  if (typed === undefined || typed === '') return stored === undefined || stored === '';
  if (typeof typed !== 'object' || typed === null || typed instanceof Date) return String(stored) === String(typed);
  if (typeof stored !== 'object' || stored === null) return false;
  if (Array.isArray(typed) && typed.length !== (stored as unknown[]).length) return false;
  return Object.entries(typed).every(([name, value]) => holds((stored as Record<string, unknown>)[name], value));
}

/** Whether everything stands in the event by now that was changed in the form since it was `opened`. */
export function isStored(latest: EventFormValues, typed: EventFormValues, opened: EventFormValues) {
  const names = (Object.keys(typed) as (keyof EventFormValues)[]).filter((name) => name !== 'emailToInvite');
  return names.every((name) => JSON.stringify(typed[name]) === JSON.stringify(opened[name]) || holds(latest[name], typed[name]));
}
