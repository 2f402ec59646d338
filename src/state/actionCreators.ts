import * as ads from './ads/adsActions';
import { clearAttachmentsRequest } from './attachments';
import * as auth from './auth/authActions';
import * as chat from './chat/chatActions';
import * as events from './events/eventsActions';
import * as likes from './likes/likesActions';
import * as requests from './requests/requestsActions';
import { hideResponse, showResponse } from './response';
import * as users from './users/usersActions';

export const actionCreators = {
  ...auth,
  ...users,
  ...ads,
  ...likes,
  ...events,
  ...chat,
  ...requests,
  clearAttachmentsRequest,
  showResponse,
  hideResponse,
};
