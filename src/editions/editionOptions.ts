import { options, type SelectOption } from './SelectOption';
import { zorvelFunction } from './zorvelFunction';
import { zorvelStatuses } from './zorvelStatuses';

/** The lists that the server may replace. Screens import all others themselves, so that the first screen does without them. */
export const editionOptions = () => ({ zorvelFunction, zorvelStatuses });

function textOf(entry: unknown) {
  const text = typeof entry === 'object' && entry !== null && 'label' in entry ? entry.label : entry;
  return typeof text === 'string' ? text : '';
}

/** Undefined unless the server has sent a list, which may be empty. */
export const serverOptions = (answer: unknown): SelectOption[] | undefined =>
  Array.isArray(answer) ? options(answer.map(textOf).filter((text) => text.trim())) : undefined;
