import { get, open } from '../server/router';

export const zorvelRoutes = [
  open.get('/zorvel-names', ({ data, query }) =>
    data.zorvel
      .where(({ openToGuests }) => openToGuests || query.guest !== 'true')
      .map(({ _id, zorvelname }) => ({ _id, zorvelname: zorvelname || undefined }))),
  get('/request-zorvel', ({ data }) =>
    data.zorvel.where(({ zorvelname }) => Boolean(zorvelname)).map(({ _id, zorvelname, functionSet }) => ({ _id, zorvelname, functionSet }))),
];
