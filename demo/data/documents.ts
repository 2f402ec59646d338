/*
 * Fills the document area of the demo with folders and files. Both are flat lists; the tree exists
 * only in `parent`, by which a folder or a document names the folder around it. The two seeds
 * state what is special about each entry and let `newFolder` and `newDocument` supply the rest.
 */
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
  createdAt: string;
  /** The folder around it; the uppermost ones have none. */
  parent: string | null;
}

export interface StoredDocument {
  _id: string;
  filename: string | null;
  /** An address, or a path on the file host as plain text. */
  path: string;
  /**
   * Like `path`, either a full address or a bare path; the seed has both.
   */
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
  createdAt: daysAgo(100),
  parent: null,
  ...fields,
});

/**
 * `fields` overrides with null as well: `fund` has no name, type or uploader. The 5000 plans give
 * only a name and a folder, so they all share the path below.
 */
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

/**
 * Counts from 1, so a count of 3 creates with 1, 2 and 3. A count of 0 gives an empty list, which
 * is how the small demo leaves entries out.
 */
const many = <Item>(count: number, create: (index: number) => Item) => Array.from({ length: count }, (_none, index) => create(index + 1));

/**
 * Parents are given by id, and the nesting goes three deep: `tagung`, `folien`, `entwuerfe`.
 * Folders that name no `creator` are Anna's; `archiv` says null and has none.
 */
export const seedFolders = (isLarge: boolean) =>
  [
    { _id: 'satzung', title: 'Satzung & Ordnungen', creator: 'maximiliane' },
    { _id: 'tagung', title: 'Jahrestagung „Stadt, Land, Regen“' },
    { _id: 'folien', title: 'Vorträge und Folien', parent: 'tagung', creator: 'bert' },
    { _id: 'archiv', title: 'Archiv 1990–2010', creator: null },
    { _id: 'vorstand', title: 'Vorstand', isPrivate: true },
    { _id: 'entwuerfe', title: 'Entwürfe', parent: 'folien', creator: 'bert' },
    ...(isLarge ? [{ _id: 'plaene', title: 'Pläne (5.000)' }, { _id: 'orte', title: 'Orte (300)' }] : []),
    ...many(isLarge ? 300 : 0, (index) => ({ title: `Ort ${index}`, parent: 'orte' })),
  ].map(newFolder);

/**
 * The file name goes into the path as it is, with its `%`, `#` and `?`, so it has to be encoded
 * before it becomes part of an address. Without a folder the path says `alle`, and `parent` is
 * present as undefined, which replaces the default null.
 */
const named = (filename: string, parent?: string) => ({ filename, path: `documents/${parent ?? 'alle'}/${filename}`, parent });

/**
 * Several kinds of path stand side by side: those from `named`, where `file` tells what lies on
 * disk, full addresses that begin with `storedFiles`, and a plain path in `fund`. Pass the same
 * `isLarge` as to `seedFolders`, or the plans would name a folder `plaene` that was not made.
 */
export const seedDocuments = (isLarge: boolean) =>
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
    { _id: 'programm-alt', filename: 'Programm.pdf', path: `${storedFiles}/documents/fruehjahr/Programm.pdf`, thumb: `${storedFiles}/documents/fruehjahr/thumb.webp`, parent: 'archiv', uploader: 'bert' },
    { _id: 'kosten', ...named('Kosten #3 (100 %).docx', 'tagung'), file: 'documents/tagung/Kosten.docx', mimetype: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document' },
    { _id: 'film', filename: 'Regen im Juni.mp4', path: `${storedFiles}/videos/mulde.mp4`, mimetype: 'video/mp4', parent: 'tagung', uploader: 'bert' },
    ...many(isLarge ? 5000 : 0, (index) => ({ filename: `Plan ${index}.pdf`, parent: 'plaene' })),
    { _id: 'fund', filename: null, path: 'documents/herbst/Programm.pdf', mimetype: null, uploader: null, parent: 'archiv', createdAt: daysAgo(6000) },
  ].map(newDocument);
