import { newId } from './chance';
import { now } from './time';

/** What would have gone out by mail. */
export interface Mail {
  _id: string;
  to: string;
  subject: string;
  text: string;
  link?: string;
  at: string;
}

export const newMail = (fields: Partial<Mail>): Mail => ({ _id: newId(), to: '', subject: '', text: '', at: now(), ...fields });
