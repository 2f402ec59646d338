import type { MemberReport } from '../../src/api/requests';
import { newId } from './chance';

/** What one member has told the association about another. */
export interface Report extends MemberReport {
  _id: string;
  sender: string;
  member: string;
}

export const newReport = (fields: Partial<Report>): Report => ({
  _id: newId(), sender: 'anna', member: 'bo', name: '', reasons: [], reasonsdesc: [], message: '', ...fields,
});
