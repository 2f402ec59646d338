import { open } from '../server/router';

export const zorvelRoutes = [
  open.get('/zorvel-names', ({ data, query }) =>
    data.zorvel
      .where(({ openToGuests }) => openToGuests || query.guest !== 'true')
      .map(({ _id, zorvelname }) => ({ _id, zorvelname: zorvelname || undefined }))),
];
