import type { ReactElement } from 'react';
import { isLeftBehind } from '@/api/noAnswer';
import type { PlainRoute } from '@/navigation/Routes';
import { isFault } from '@/platform/device/crash';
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

export const SHOW_RESPONSE = 'SHOW_RESPONSE';
export const HIDE_RESPONSE = 'HIDE_RESPONSE';

/** The text of a fault isn't meant for members. */
const forMembers = (message: unknown) => (isFault(message) && !(message instanceof Error) ? {} : (message as ResponseMessage));

/** Takes caught errors as they are. Without a text, the dialog shows its default. */
export const showResponse = (message: unknown, route: PlainRoute | null = null) => ({
  type: SHOW_RESPONSE as typeof SHOW_RESPONSE,
  response: { ...forMembers(message), route },
});
export const hideResponse = () => ({ type: HIDE_RESPONSE as typeof HIDE_RESPONSE });

/** For a button within the message: closes the message after the action, unless another one is shown by then. */
export const hideAfter =
  (action: () => Promise<unknown>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { response: message } = getState().response;
    await action();
    if (getState().response.response === message) dispatch(hideResponse());
  };

type ResponseAction = ReturnType<typeof showResponse | typeof hideResponse> | { type: 'any other' };

export function response(state: ResponseState = { showResponse: false, response: {}, number: 0 }, action: ResponseAction): ResponseState {
  switch (action.type) {
    case SHOW_RESPONSE:
      return isLeftBehind(action.response) ? state : { showResponse: true, response: action.response, number: state.number + 1 };
    case HIDE_RESPONSE:
      return { ...state, showResponse: false, response: undefined };
    default:
      return state;
  }
}
