import type { Association } from '../data/association';
import type { Member } from '../data/members';
import type { Incoming } from './incoming';
import { issueToken, tokenOwner } from './tokens';

const validFor = 90 * 24 * 60 * 60;

export const startSession = (member: Member) => issueToken('session', member._id, validFor);

export const whoSent = ({ headers }: Incoming, data: Association) =>
  data.members.get(tokenOwner('session', headers['x-access-token']));
