import type { Tree } from '../server/realtime/tree';
import { storedFiles } from '../server/storedFiles';
import { formerMember } from './members';

interface Line {
  from: 'anna' | 'bert' | 'luna';
  msg: string;
  /** In minutes. */
  ago: number;
  unread?: boolean;
}

const withBert: Line[] = [
  { from: 'anna', msg: 'Hast du die Zählung vom Südring?', ago: 1500 },
  { from: 'bert', msg: 'Ja! 11.400 am Tag. Die Tabelle kommt heute noch.', ago: 1490 },
  { from: 'anna', msg: 'Großartig, danke 🙏', ago: 1488 },
  { from: 'bert', msg: 'Sag mal, fährst du am Freitag mit nach München?', ago: 25, unread: true },
];
const withLuna: Line[] = [
  { from: 'luna', msg: 'Der Park steht unter Wasser, komm gucken!', ago: 4000 },
  { from: 'anna', msg: 'Bin in zehn Minuten da.', ago: 3998 },
];

/** The copy of a dialog that one of the two keeps in the own branch. */
const copyOf = (lines: Line[], owner: Line['from']): Tree =>
  Object.fromEntries(
    lines.map(({ from, msg, ago, unread }, index) => [
      `-demo${index}`,
      { msg, time: Date.now() - ago * 60_000, type: from === owner ? 'send' : 'receive', read: from === owner ? -1 : unread ? 0 : 1 },
    ]),
  );

const picture = (name: string): Tree => ({ url: `${storedFiles}/feeds/${name}.webp`, mimetype: 'image/webp' });

/** Of somebody who has left, with pictures of which one was deleted, and no word. */
const withFormer: Tree = {
  '-demo0': { time: Date.now() - 400 * 24 * 3600_000, type: 'receive', read: 1, attachments: { images: { 0: picture('park'), 2: picture('lake') } } },
};

/** What lies in the realtime database at first. */
export const seedChats = (): Tree => ({
  messages: {
    'rt-anna': { 'rt-bert': copyOf(withBert, 'anna'), 'rt-luna': copyOf(withLuna, 'anna'), [`rt-${formerMember}`]: withFormer },
    'rt-bert': { 'rt-anna': copyOf(withBert, 'bert') },
    'rt-luna': { 'rt-anna': copyOf(withLuna, 'luna') },
  },
});
