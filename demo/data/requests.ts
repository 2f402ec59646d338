/*
 * Turns partial entries into whole contact requests: the seeds run through newRequest, which fills
 * in whatever an entry leaves out.
 */
import { newId } from './chance';
import { formerMember } from './members';

/** One member asks another to become a contact. */
export interface ContactRequest {
  _id: string;
  sender: string;
  receiver: string;
  message?: string;
}

/**
 * A key that is present wins even when undefined, so the former member's request has no message
 * instead of ''.
 */
export const newRequest = (fields: Partial<ContactRequest>): ContactRequest => ({
  _id: newId(),
  sender: 'luna',
  receiver: 'anna',
  message: '',
  ...fields,
});

export const seedRequests = () =>
  [
    { sender: 'luna', message: 'Hallo Anna, wir saßen in München nebeneinander. Magst du dich vernetzen?' },
    { sender: 'bo', message: 'Grüße aus Köln!' },
    { sender: formerMember, message: undefined },
    { sender: 'anna', receiver: 'maximiliane', message: 'Liebe Frau Professorin, ich würde mich über den Kontakt freuen.' },
  ].map(newRequest);
