import type { ReactElement } from 'react';
import { isLeftBehind } from '@/api/noAnswer';
import type { PlainRoute } from '@/navigation/Routes';
import { isFault } from '@/platform/device/crash';
import { classicAction } from './actions/classicAction';
import type { AppThunk } from './store';

/** The content of the global message dialog, and what closing it does. */
export interface ResponseMessage {
  /** A text, an element, or a failure with a `message`. */
  message?: string | ReactElement | { message?: string };
  title?: string;
  route?: PlainRoute | null;
  /** Opens the route without showing a dialog. */
  immediately?: boolean;
  onClick?: () => void;
  storeUrl?: string;
  options?: ReactElement[];
  cancelBtnLabel?: string;
  messageAlignLeft?: boolean;
}

export interface ResponseState {
  showResponse: boolean;
  response?: ResponseMessage;
  /** Each message has a dialog of its own, so that no tap answers the wrong one. */
  number: number;
}

/** The text of a fault isn't meant for members. */
const forMembers = (message: unknown) => (isFault(message) && !(message instanceof Error) ? {} : (message as ResponseMessage));

/** Takes caught errors as they are. Without a text, the dialog shows its default. */
export const showResponse = classicAction('SHOW_RESPONSE', (message: unknown, route: PlainRoute | null = null) => ({ response: { ...forMembers(message), route } }));
export const hideResponse = classicAction('HIDE_RESPONSE');

/** For a button within the message: closes the message after the action, unless another one is shown by then. */
export const hideAfter =
  (action: () => Promise<unknown>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { response: message } = getState().response;
    await action();
    if (getState().response.response === message) dispatch(hideResponse());
  };

export function response(state: ResponseState = { showResponse: false, response: {}, number: 0 }, action: { type: string }): ResponseState {
  if (hideResponse.match(action)) return { ...state, showResponse: false, response: undefined };
  if (!showResponse.match(action) || isLeftBehind(action.response)) return state;
  return { showResponse: true, response: action.response, number: state.number + 1 };
}
