/*
 * Lists a member's notifications, removes those he has seen and adds one when somebody writes to
 * him. There is no seen mark: seen means deleted.
 */
import { get, post, put } from '../server/router';

export const notificationRoutes = [
  get('/v2/profile/notifications', ({ data, me }) => data.notifications.where(({ receiver }) => receiver === me._id)),
  put('/notifications/:type/seen', ({ data, me, params, query }) => {
    // Without an entityId, all of the caller's notifications of this type go.
    const seen = data.notifications.where(({ receiver, type, entity }) =>
      receiver === me._id && type === params.type && (!query.entityId || entity === query.entityId));
    for (const { _id } of seen) data.notifications.remove(_id);
  }),
  /** The sender is whoever asks, whatever the body says. */
  post('/v2/message/notification', ({ data, me, sent }) => {
    const [receiver] = data.members.where(({ firebaseID }) => firebaseID === sent<{ uid: string }>().uid);
    // An unknown uid is passed over without an error.
    if (receiver) data.notifications.add({ receiver: receiver._id, type: 'message', entity: me._id });
  }),
];
