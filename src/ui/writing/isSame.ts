import type { PollQuestion } from '@/api/PostRecord';
import { device } from '@/platform/device/device';
import type { Media } from '@/state/media/media';

interface Written extends Partial<Media> {
  content?: string;
  questions?: PollQuestion[];
}

/** The ids of what has arrived for certain. The same words written again are a new text. */
const arrived = new Set<string>();

export function noteArrival({ _id }: { _id: string }) {
  arrived.add(_id);
}

/** How far two clocks may differ, in milliseconds. */
const difference = 5 * 60_000;

const wordsOf = ({ content = '', questions = [], images = [], videos = [], documents = [] }: Written) =>
  JSON.stringify([content.trim(), questions[0]?.text, ...[images, videos, documents].map((files) => files.map(({ url }) => url))]);

/** Whether `stored` is what was sent at `sentAt`. Asked before a second try: others would read the same text twice. */
export function isSame(sent: Written, sentAt: number, stored: Written & { _id: string }, storedAt = '') {
  return !arrived.has(stored._id) && Date.parse(storedAt) > sentAt + device.clockOffset - difference && wordsOf(stored) === wordsOf(sent);
}
