import { readFile, stat } from 'node:fs/promises';
import http, { type IncomingMessage, type ServerResponse } from 'node:http';
import net from 'node:net';
import path from 'node:path';
import type { Duplex } from 'node:stream';
import { promisify } from 'node:util';
import zlib from 'node:zlib';
import { addressOf } from './incoming';
import { mediaType } from './mediaType';
import { pathInside } from './pathInside';

/** Where the app's page comes from: an exported folder, or a development server that everything is passed on to. */
export type PageSource = { folder: string } | { proxy: string };

export interface Page {
  serve: (request: IncomingMessage, response: ServerResponse) => void | Promise<void>;
  /** Web sockets of the development server. */
  upgrade: (request: IncomingMessage, socket: Duplex, head: Buffer) => void;
}

const packers = {
  br: (bytes: Buffer) => promisify(zlib.brotliCompress)(bytes, { params: { [zlib.constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: promisify<Buffer, Buffer>(zlib.gzip),
};
const packable = /^(text\/|application\/(json|javascript|manifest)|image\/svg)|font\/ttf/;
/** The export names files that never change after a digest of their content. */
const named = /[.-][0-9a-f]{32}\./;

function exportedPage(folder: string): Page {
  const root = path.resolve(folder);
  const ready = new Map<string, Promise<Buffer>>();

  const fileFor = async (wanted: string) => {
    const file = pathInside(root, wanted);
    if (file && (await stat(file).catch(() => undefined))?.isFile()) return file;
    return /\.[^/]*$/.test(wanted) ? undefined : path.join(root, 'index.html');
  };

  return {
    async serve(request, response) {
      const file = await fileFor(decodeURIComponent(addressOf(request).pathname));
      const details = file && (await stat(file).catch(() => undefined));
      if (!file || !details) return void response.writeHead(404, { 'content-type': 'text/plain' }).end('Not found');

      const type = mediaType(file);
      const etag = `"${details.mtimeMs.toString(36)}-${details.size.toString(36)}"`;
      const headers = {
        'content-type': type,
        'cache-control': named.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
        etag,
        vary: 'accept-encoding',
      };
      if (request.headers['if-none-match'] === etag) return void response.writeHead(304, headers).end();

      const accepted = String(request.headers['accept-encoding']);
      const encoding = packable.test(type) ? (['br', 'gzip'] as const).find((each) => accepted.includes(each)) : undefined;
      const key = `${encoding} ${etag} ${file}`;
      const packing = ready.get(key) ?? readFile(file).then(encoding ? packers[encoding] : undefined);
      ready.set(key, packing);
      const bytes = await packing;
      response.writeHead(200, { ...headers, 'content-length': bytes.length, ...(encoding && { 'content-encoding': encoding }) });
      response.end(bytes);
    },
    upgrade: (_request, socket) => socket.destroy(),
  };
}

const starting = '<meta http-equiv="refresh" content="1"><p style="font-family:sans-serif">The app is being built …</p>';

function passedOnPage(address: string): Page {
  const { hostname, port } = new URL(address);
  return {
    serve(request, response) {
      const { method, url, headers } = request;
      const onward = http.request({ hostname, port, method, path: url, headers }, (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(response);
      });
      onward.on('error', () => {
        if (response.headersSent) response.destroy();
        else response.writeHead(503, { 'content-type': 'text/html' }).end(starting);
      });
      response.on('close', () => onward.destroy());
      request.pipe(onward);
    },
    upgrade(request, socket, head) {
      const onward = net.connect(Number(port) || 80, hostname, () => {
        const { method, url, rawHeaders } = request;
        const lines = rawHeaders.flatMap((name, index) => (index % 2 ? [] : [`${name}: ${rawHeaders[index + 1]}`]));
        onward.write([`${method} ${url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
        onward.write(head);
        onward.pipe(socket).pipe(onward);
      });
      onward.on('error', () => socket.destroy());
      socket.on('error', () => onward.destroy());
    },
  };
}

export const createPage = (source: PageSource) =>
  'folder' in source ? exportedPage(source.folder) : passedOnPage(source.proxy);
