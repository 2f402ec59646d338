import * as ads from '@/state/ads/adsActions';
import { clearAttachmentsRequest } from '@/state/attachments';
import * as auth from '@/state/auth/authActions';
import * as chat from '@/state/chat/chatActions';
import * as events from '@/state/events/eventsActions';
import * as likes from '@/state/likes/likesActions';
import * as requests from '@/state/requests/requestsActions';
import { hideResponse, showResponse } from '@/state/response';
import * as users from '@/state/users/usersActions';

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
