import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import type { Tree } from '../server/realtime/tree';
import { image, pdf, video } from './attachments';
import { answers, remarks } from './commentTexts';
import { formerMember, type Member } from './members';

interface Line {
  /** Written by the first of the two members. */
  mine?: true;
  msg?: string;
  /** In minutes. */
  ago: number;
  unread?: true;
  /** The first one's copy says so: nothing ever changes it. */
  seen?: true;
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
}

const lastWithBert: Line[] = [
  { ago: 3000, msg: 'So sah es gestern am Fluss aus.', images: ['river', 'bridge', 'lake', 'park', 'skyline', 'night', 'tram'].map(image) },
  { ago: 2990, mine: true, msg: 'Wie schön! Das letzte kommt in den Rundbrief.', seen: true },
  { ago: 2900, videos: [video('mulde')] },
  { ago: 2800, mine: true, documents: [pdf('herbst', 'Programm.pdf')] },
  { ago: 2700, images: [{ url: 'plan.webp', fileName: 'plan.webp', mimetype: 'image/webp' }] },
  { ago: 1500, mine: true, msg: 'Hast du die Zählung vom Südring?' },
  { ago: 1490, msg: 'Ja! 11.400 am Tag. Die Tabelle kommt heute noch.' },
  { ago: 1488, mine: true, msg: 'Großartig, danke 🙏' },
  { ago: 25, msg: 'Sag mal, fährst du am Freitag mit nach München?', unread: true },
];
const withLuna: Line[] = [
  { ago: 4000, msg: 'Der Park steht unter Wasser, komm gucken!' },
  { ago: 3998, mine: true, msg: 'Bin in zehn Minuten da.' },
];
const withBo: Line[] = [
  { ago: 6000, mine: true, msg: 'Wie weit ist das Modell?' },
  { ago: 5900, images: [image('model')] },
];

/** Talk about this and that, the last of it so many minutes ago. */
const smallTalk = (count: number, ago: number): Line[] =>
  Array.from({ length: count }, (_none, index) => ({
    ago: ago + (count - index) * 40,
    ...(index % 3 === 1 ? { mine: true, msg: answers[index % answers.length] } : { msg: remarks[index % remarks.length] }),
  }));

/** The copy of a dialog that one of the two keeps in the own branch. The database keeps no empty lists. */
const copyOf = (lines: Line[], isFirst: boolean): Tree =>
  Object.fromEntries(
    lines.map(({ mine = false, msg = '', ago, unread, seen, images, videos, documents }, index) => {
      const isSent = mine === isFirst;
      const read = isSent ? (seen ? 1 : -1) : unread ? 0 : 1;
      const attachments: Tree = JSON.parse(JSON.stringify({ images, videos, documents })) as Tree;
      return [`-Demo${String(index).padStart(4, '0')}`, { msg, time: Date.now() - ago * 60_000, type: isSent ? 'send' : 'receive', read, attachments }];
    }),
  );

/** Of somebody who has left, with pictures of which one was deleted, and no word. */
const withFormer: Tree = {
  '-Demo0': { time: Date.now() - 400 * 24 * 3600_000, type: 'receive', read: 0, attachments: { images: { 0: { ...image('park') }, 2: { ...image('lake') } } } },
};

/** What lies in the realtime database at first: whom Anna has written with. */
export function seedChats(members: Member[], isLarge: boolean): Tree {
  const dialogs: Record<string, Line[]> = {
    bert: [...smallTalk((isLarge ? 5000 : 60) - lastWithBert.length, 3100), ...lastWithBert],
    luna: withLuna,
    bo: withBo,
  };
  if (isLarge) members.slice(8, 305).forEach(({ _id }, index) => (dialogs[_id] = smallTalk(10, 7000 + index * 100)));
  const branches = Object.entries(dialogs).map(([partner, lines]) => [`rt-${partner}`, { 'rt-anna': copyOf(lines, false) }]);
  const own = Object.entries(dialogs).map(([partner, lines]) => [`rt-${partner}`, copyOf(lines, true)]);
  return { messages: { ...Object.fromEntries(branches), 'rt-anna': { ...Object.fromEntries(own), [`rt-${formerMember}`]: withFormer } } };
}
