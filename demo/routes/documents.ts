/*
 * Serves a tree of folders and documents in which a record points to its parent, and a missing
 * parent means the top level. Listings pick the direct children of one place. Renaming, moving and
 * deleting go through ownFolder or ownDocument, which check who created the record. Guests are
 * kept out of listings, new folders and uploads by onlyMembers.
 */
import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import type { DocumentRecord } from '../../src/api/documents';
import type { Association } from '../data/association';
import type { Folder, StoredDocument } from '../data/documents';
import type { Member } from '../data/members';
import { refuse } from '../server/answers';
import { get, patch, post, put, remove, type Call } from '../server/router';
import { storedFiles } from '../server/storedFiles';
import { lineOf } from './members';

type Asked = Pick<Call<string, Member>, 'data' | 'me'>;

/**
 * Callers ignore the result and simply carry on, so this depends on refuse ending the request and
 * has to be their first step.
 */
function onlyMembers({ isGuest }: Member) {
  if (isGuest) refuse(403, 'Dokumente sind nur für Mitglieder da.');
}

/** Older records name their member by the id alone. */
const documentRecord = (data: Association, { parent: _place, seen: _seen, downloaded: _downloaded, file: _file, ...document }: StoredDocument) => ({
  ...document,
  uploader: document._id === 'foerderung' ? document.uploader : document.uploader && (lineOf(data, document.uploader) ?? document.uploader),
});

/**
 * Sorts the given array in place, by name unless sortBy is createdAt. Numeric comparison puts
 * "Plan 2" before "Plan 10", and a missing name counts as empty and comes first.
 */
function sorted<Item>(items: Item[], { sortBy, sortOrder }: Partial<Record<string, string>>, nameOf: (item: Item) => string | null, timeOf: (item: Item) => string) {
  const inOrder = items.sort((one, other) =>
    sortBy === 'createdAt' ? timeOf(one).localeCompare(timeOf(other)) : (nameOf(one) ?? '').localeCompare(nameOf(other) ?? '', 'de', { numeric: true }),
  );
  // Any sortOrder other than desc, including none, means ascending.
  return sortOrder === 'desc' ? inOrder.reverse() : inOrder;
}

function listing({ data, me, query }: Asked & { query: Partial<Record<string, string>> }, parent: string | null) {
  onlyMembers(me);
  // Records at the top level may have null or no parent at all; both are treated as null here, as
  // the route for the root passes it.
  return {
    folders: sorted(data.folders.where((folder) => (folder.parent ?? null) === parent), query, ({ title }) => title, ({ createdAt }) => createdAt),
    files: sorted(data.documents.where((document) => (document.parent ?? null) === parent), query, ({ filename }) => filename, ({ createdAt }) => createdAt).map((document) =>
      documentRecord(data, document),
    ),
  };
}

function create({ data, me, sent }: Asked & Pick<Call<string, Member>, 'sent'>, parent: string | null) {
  onlyMembers(me);
  const { title } = sent<{ title?: string }>();
  return title ? data.folders.add({ title, parent, creator: me._id }) : refuse(400, 'Der Name fehlt.');
}

/**
 * With otherwise set, members who didn't create the folder pass as well. Only deletion sets it,
 * from allow_doc_deletion; renaming stays with the creator.
 */
const ownFolder = ({ data, me }: Asked, id: string, otherwise = false): Folder => {
  const folder = data.folders.find(id);
  return folder.creator === me._id || otherwise ? folder : refuse(403, 'Das darf nur, wer den Ordner angelegt hat.');
};
const ownDocument = ({ data, me }: Asked, id: string, otherwise = false) => {
  const document = data.documents.find(id);
  return document.uploader === me._id || otherwise ? document : refuse(403, 'Das darf nur, wer die Datei hochgeladen hat.');
};

/**
 * Works from the inside out: the documents of a folder, then each subfolder with all it holds,
 * then the folder itself. Removing only the folder would leave its contents with a parent that no
 * longer exists. Ownership is checked once, for the outermost folder, and not for what lies
 * inside.
 */
function removeFolder(data: Association, id: string) {
  for (const { _id } of data.documents.where(({ parent }) => parent === id)) data.documents.remove(_id);
  for (const { _id } of data.folders.where(({ parent }) => parent === id)) removeFolder(data, _id);
  data.folders.remove(id);
}

export const documentRoutes = [
  get('/folders', (call) => listing(call, null)),
  get('/folders/:folderId', (call) => listing(call, call.data.folders.find(call.params.folderId)._id)),
  post('/folders/', (call) => create(call, null)),
  post('/folders/:folderId', (call) => create(call, call.data.folders.find(call.params.folderId)._id)),
  patch('/folders/:folderId', (call) => call.data.folders.change(ownFolder(call, call.params.folderId)._id, call.sent<{ title: string }>())),
  remove('/folders/:folderId', (call) => {
    removeFolder(call.data, ownFolder(call, call.params.folderId, Boolean(call.data.settings.allow_doc_deletion))._id);
    return 'OK';
  }),

  post('/v4/documents', ({ data, me, sent }) => {
    onlyMembers(me);
    const { documents = [], folder } = sent<{ documents: AttachmentRecord[]; folder?: string }>();
    // The target folder is looked up before the first document is stored; without one, the files
    // land at the top level.
    const parent = folder === undefined ? null : data.folders.find(folder)._id;
    // Checked for the whole batch in advance, so one unfinished file keeps the others from being
    // stored too.
    if (documents.some(({ url }) => !url)) return refuse(400, 'Eine Datei ist noch nicht hochgeladen.');
    return documents.map(({ url = '', fileName, mimetype, thumb }): DocumentRecord => {
      // Full web addresses and values starting with a percent sign stay as they are. A bare name
      // such as plan.pdf gets the storage prefix and becomes /private/plan.pdf below it.
      const path = /^https?:|^%/.test(url) ? url : `${storedFiles}/private/${url}`;
      return documentRecord(data, data.documents.add({ filename: fileName, path, mimetype, thumb, parent, uploader: me._id, createdAt: new Date().toISOString() })) as DocumentRecord;
    });
  }),
  put('/v4/documents/:documentId', (call) => {
    const { _id } = ownDocument(call, call.params.documentId);
    const { filename, parent } = call.sent<{ filename?: string; parent?: string | null }>();
    // A null parent moves the document to the top level and needs no lookup.
    if (parent) call.data.folders.find(parent);
    // One call either renames or moves: once a filename is given, parent is left aside.
    return call.data.documents.change(_id, filename === undefined ? { parent } : { filename });
  }),
  remove('/v4/documents/:documentId', (call) => {
    call.data.documents.remove(ownDocument(call, call.params.documentId, Boolean(call.data.settings.allow_doc_deletion))._id);
    return 'OK';
  }),
  put('/v4/documents/:documentId/:action', ({ data, params: { documentId, action } }) => {
    // The action becomes a field name below, so this check limits the route to the two counters.
    // With seen at 4, the call stores 5.
    if (action !== 'seen' && action !== 'downloaded') return refuse(404, `Dokumente kennen kein "${action}".`);
    const document = data.documents.find(documentId);
    return data.documents.change(documentId, { [action]: document[action] + 1 });
  }),
];
