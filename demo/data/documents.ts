import { storedFiles } from '../server/storedFiles';
import { newId } from './chance';
import { daysAgo } from './time';

/** A folder of the association's documents. */
export interface Folder {
  _id: string;
  title: string;
  /** A member's id. */
  creator: string | null;
  isPrivate: boolean;
  /** The folder around it; the uppermost ones have none. */
  parent: string | null;
}

export interface StoredDocument {
  _id: string;
  filename: string | null;
  /** An address, or a path on the file host as plain text. */
  path: string;
  thumb: string | null;
  mimetype: string | null;
  createdAt: string;
  /** A member's id. */
  uploader: string | null;
  /** Its words, for the search. */
  content: string | null;
  /** A folder's id. */
  parent: string | null;
  /** How often it was opened and saved. */
  seen: number;
  downloaded: number;
  /** What lies in demo/files for it, where no file system would take its name. */
  file?: string;
}

export const newFolder = (fields: Partial<Folder>): Folder => ({
  _id: newId(),
  title: 'Neuer Ordner',
  creator: 'anna',
  isPrivate: false,
  parent: null,
  ...fields,
});

export const newDocument = (fields: Partial<StoredDocument>): StoredDocument => ({
  _id: newId(),
  filename: 'Dokument.pdf',
  path: 'documents/herbst/Programm.pdf',
  thumb: null,
  mimetype: 'application/pdf',
  createdAt: daysAgo(1),
  uploader: 'anna',
  content: null,
  parent: null,
  seen: 0,
  downloaded: 0,
  ...fields,
});

export const seedFolders = () =>
  [
    { _id: 'satzung', title: 'Satzung & Ordnungen', creator: 'maximiliane' },
    { _id: 'tagung', title: 'Jahrestagung „Stadt, Land, Regen“' },
    { _id: 'folien', title: 'Vorträge und Folien', parent: 'tagung', creator: 'bert' },
    { _id: 'archiv', title: 'Archiv 1990–2010', creator: null },
    { _id: 'vorstand', title: 'Vorstand', isPrivate: true },
  ].map(newFolder);

const named = (filename: string, parent?: string) => ({ filename, path: `documents/${parent ?? 'alle'}/${filename}`, parent });

export const seedDocuments = () =>
  [
    {
      _id: 'leitfaden', ...named('Leitfaden Regenwasser für Straßen & Plätze.pdf'), file: 'documents/leitfaden/Leitfaden Regenwasser für Straßen & Plätze.pdf',
      thumb: 'documents/leitfaden/thumb.webp', content: 'Regenwasser halten, wo es fällt: Mulden, Rigolen und Baumstandorte für Straßen und Plätze.', createdAt: daysAgo(40),
    },
    { _id: 'foerderung', ...named('Wer zahlt? 100% Förderung #2.pdf'), file: 'documents/fruehjahr/Programm.pdf', uploader: 'bert', createdAt: daysAgo(12) },
    { _id: 'gong', ...named('Gong.wav'), file: 'documents/tagung/Gong.wav', mimetype: 'audio/wav', uploader: 'cem' },
    { _id: 'programm', filename: 'Programm.pdf', path: `${storedFiles}/documents/herbst/Programm.pdf`, thumb: `${storedFiles}/documents/herbst/thumb.webp`, parent: 'tagung', createdAt: daysAgo(30) },
    { _id: 'lageplan', ...named('Lageplan 50%25 ?.webp', 'tagung'), file: 'feeds/plan.webp', thumb: 'feeds/thumb/plan.webp', mimetype: 'image/webp', uploader: 'luna' },
    { _id: 'mulde', ...named('Die Mulde nach dem Regen.mp4', 'folien'), file: 'videos/mulde.mp4', thumb: 'videos/mulde.webp', mimetype: 'video/mp4', uploader: 'bert' },
    { _id: 'ablauf', ...named('Ablauf.csv', 'folien'), file: 'documents/tagung/Ablauf.csv', mimetype: 'text/csv' },
    { _id: 'fund', filename: null, path: 'documents/herbst/Programm.pdf', mimetype: null, uploader: null, parent: 'archiv', createdAt: daysAgo(6000) },
  ].map(newDocument);
