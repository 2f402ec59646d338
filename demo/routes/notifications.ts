import { get, put } from '../server/router';

export const notificationRoutes = [
  get('/v2/profile/notifications', ({ data, me }) => data.notifications.where(({ receiver }) => receiver === me._id)),
  put('/notifications/:type/seen', ({ data, me, params, query }) => {
    const seen = data.notifications.where(({ receiver, type, entity }) =>
      receiver === me._id && type === params.type && (!query.entityId || entity === query.entityId));
    for (const { _id } of seen) data.notifications.remove(_id);
  }),
];
