/*
 * Takes in files and pictures and keeps them in the association's uploads, keyed by path. The key
 * is stored in plain form, while upload answers with an encoded address, which has to be decoded
 * again before a lookup.
 */
import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import type { Association } from '../data/association';
import { newId } from '../data/chance';
import type { Member } from '../data/members';
import { bare, refuse } from '../server/answers';
import { isFile, type UploadedFile } from '../server/multipart';
import { get, post, type Call } from '../server/router';
import { storedFiles } from '../server/storedFiles';

/** Keeps a picture that came as a "data:" address. */
export function keepPicture({ uploads }: Association, path: string, address: string) {
  // Splits "data:image/png;base64,AAAA" into "image/png" and "AAAA". Any other form gives no
  // match, leaves both undefined and ends in the refusal.
  const [, type, base64] = /^data:(image\/[\w+.-]+);base64,(.+)$/s.exec(address) ?? [];
  if (!type || !base64) return refuse(400, 'Das Bild konnte nicht gelesen werden.');
  uploads.set(path, { fileName: path, type, bytes: Buffer.from(base64, 'base64') });
}

function keep({ uploads }: Association, folder: string, file: UploadedFile) {
  // The new id keeps files of the same name apart.
  const path = `${folder}/${newId()}/${file.fileName}`;
  uploads.set(path, file);
  return path.split('/').map(encodeURIComponent).join('/');
}

/**
 * A document may have any type; for 'image' the type must begin with "image/".
 */
const isOfKind = ({ type }: UploadedFile, kind: string) => kind === 'document' || type.startsWith(`${kind}/`);

/** Answers without an envelope. A file that is stored privately has a key in place of an address. */
function upload({ data, params, query, sent }: Call<'kind', Member>) {
  // The form field with the file is named like the kind in the path.
  const { [params.kind]: file, thumb } = sent<Record<string, unknown>>();
  if (!isFile(file)) return refuse(400, 'Es kam keine Datei an.');
  if (!isOfKind(file, params.kind)) return refuse(415, `„${file.fileName}“ ist kein Bild und kein Video.`);
  const isPrivate = query.private === 'true';
  const key = keep(data, isPrivate ? 'private' : 'uploads', file);
  // The folder is dropped from a private key because the address from aws-info already ends in it:
  // "private/x1/a.pdf" becomes "x1/a.pdf".
  const url = isPrivate ? key.replace('private/', '') : `${storedFiles}/${key}`;
  // An image sent without a thumb serves as its own; other kinds then have none.
  const answer: AttachmentRecord = {
    url,
    fileName: file.fileName,
    mimetype: file.type,
    thumb: isFile(thumb) ? `${storedFiles}/${keep(data, 'uploads', thumb)}` : params.kind === 'image' ? url : undefined,
  };
  return bare(answer);
}

export const uploadRoutes = [
  get('/v4/aws-info', () => ({ url: `${storedFiles}/private` })),
  post('/v4/upload/aws/:kind', upload),
  post('/v4/upload/aws/:kind/:target', upload),
];
