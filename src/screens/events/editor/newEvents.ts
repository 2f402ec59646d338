import { nanoid } from '@reduxjs/toolkit';
import { begunForms } from '@/ui/fields/useDraft';

const owner = 'event/new';

/** New events that are being sent, by the owners of their drafts. */
const onTheirWay = new Set<string>();

/** Of the new event that was begun, if there is one. What is on its way comes back only once it is refused: else it would be sent twice. */
export function newEventOwner() {
  const begun = begunForms().filter((about) => about === owner || about.startsWith(`${owner}/`));
  return begun.find((about) => !onTheirWay.has(about)) ?? (onTheirWay.has(owner) ? `${owner}/${nanoid()}` : owner);
}

export async function sendNewEvent(about: string, send: () => Promise<void>) {
  onTheirWay.add(about);
  try {
    await send();
  } finally {
    onTheirWay.delete(about);
  }
}
