import { HIDE_RESPONSE, SHOW_RESPONSE } from './response';

/** The classic action types of all features. */
export const actionTypes = {
  SHOW_RESPONSE,
  HIDE_RESPONSE,
} as const;
