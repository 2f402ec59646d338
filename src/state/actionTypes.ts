import * as ads from './ads/adsActions';
import { clearAttachmentsRequest } from './attachments';
import * as auth from './auth/authActions';
import * as chat from './chat/chatActions';
import { typesOf } from './classicAction';
import * as events from './events/eventsActions';
import * as likes from './likes/likesActions';
import * as requests from './requests/requestsActions';
import { hideResponse, showResponse } from './response';
import * as users from './users/usersActions';

export const actionTypes = {
  ...typesOf(auth),
  ...typesOf(users),
  ...typesOf(ads),
  ...typesOf(likes),
  ...typesOf(events),
  ...typesOf(chat),
  ...typesOf(requests),
  ...typesOf({ clearAttachmentsRequest, showResponse, hideResponse }),
  // These names are right, though the types are misspelt.
  ADD_EVENT_MEMBER_REQUEST: events.addEventMemberRequest.type,
  ADD_EVENT_MEMBER_SUCCESS: events.addEventMemberSuccess.type,
  ADD_EVENT_MEMBER_FAILURE: events.addEventMemberFailure.type,
  REMOVE_EVENT_MEMBER_REQUEST: events.removeEventMemberRequest.type,
  REMOVE_EVENT_MEMBER_SUCCESS: events.removeEventMemberSuccess.type,
  REMOVE_EVENT_MEMBER_FAILURE: events.removeEventMemberFailure.type,
} as const;
