import * as ads from '@/state/ads/adsActions';
import { clearAttachmentsRequest } from '@/state/attachments';
import * as auth from '@/state/auth/authActions';
import * as chat from '@/state/chat/chatActions';
import * as events from '@/state/events/eventsActions';
import * as likes from '@/state/likes/likesActions';
import * as requests from '@/state/requests/requestsActions';
import { hideResponse, showResponse } from '@/state/response';
import * as users from '@/state/users/usersActions';
import { typesOf } from './classicAction';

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
