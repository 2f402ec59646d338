/*
 * Answers with drawn map tiles, uploaded files or files from disk. The lookup gives the whole file
 * as bytes and a type, and answerFile then sends all of it or the range asked for.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { Association } from '../data/association';
import { mapTile } from '../draw/mapTile';
import { json, type Answer } from './answers';
import type { Incoming } from './incoming';
import { mediaType } from './mediaType';
import { pathInside } from './pathInside';

const folder = path.join(__dirname, '../files');

/** Where a file is looked for: a missing small or full version is answered with the other one. */
const places = (wanted: string) => [wanted, wanted.replace(/(full|thumb)\//, ''), wanted.replace(/^(events|private)\//, 'feeds/')];

async function find(wanted: string, { uploads, documents }: Association) {
  const [, zoom, column, row] = /^map\/(\d+)\/(\d+)\/(\d+)\.svg$/.exec(wanted) ?? [];
  // The zoom is still text here, so "0" counts as found.
  if (zoom) return { bytes: Buffer.from(mapTile(Number(zoom), Number(column), Number(row))), type: mediaType(wanted) };
  const [document] = documents.where(({ path: stored }) => stored === wanted);
  for (const place of places(document?.file ?? wanted)) {
    // Uploads win over the disk at each place. For "events/full/a.jpg" the places are that path,
    // then "events/a.jpg", then "feeds/full/a.jpg".
    const upload = uploads.get(place);
    if (upload) return upload;
    const file = pathInside(folder, place);
    // A failed read isn't an error but leads on to the next place.
    const bytes = file && (await readFile(file).catch(() => undefined));
    if (bytes) return { bytes, type: mediaType(place) };
  }
  return undefined;
}

/** The file host, below `/files`. Videos are asked for piece by piece. */
export async function answerFile({ parts, headers: { range } }: Incoming, data: Association): Promise<Answer> {
  const file = await find(parts.slice(1).join('/'), data);
  if (!file) return json(404, {});
  const { bytes, type } = file;
  const headers = { 'content-type': type, 'accept-ranges': 'bytes', 'cache-control': 'public, max-age=3600' };
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  // Without a start, as in "bytes=-500", the whole file is sent.
  if (!from) return { status: 200, headers, body: bytes };
  // An open or too large end stops at the last byte: "bytes=200-" of 1000 bytes gives 200 to 999,
  // which is 800 bytes. The end is inclusive, hence the 1 added for subarray.
  const end = Math.min(Number(to || Infinity), bytes.length - 1);
  if (Number(from) > end) return { status: 416, headers: { 'content-range': `bytes */${bytes.length}` } };
  return {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${from}-${end}/${bytes.length}` },
    body: bytes.subarray(Number(from), end + 1),
  };
}
