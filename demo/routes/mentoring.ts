import { get } from '../server/router';

export const mentoringRoutes = [
  get('/mentoring/request', () => ({ incomingRequests: [], outgoingRequests: [], mentees: [], mentors: [] })),
];
