import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import type { IncomingHttpHeaders } from 'node:http';
import { extname, relative, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { Content } from './area';
import type { Reply } from './reply';

const TYPES: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.mp4': 'video/mp4',
};

/** A file of the folder, never one outside it. */
export async function file(root: string, path: string): Promise<Content | undefined> {
  const name = resolve(root, `.${path}`);
  const type = TYPES[extname(name)];
  if (!type || relative(root, name).split(sep)[0] === '..') return undefined;
  const data = await readFile(name).catch(() => undefined);
  return data && new Content(type, data);
}

/** Quality 5 takes a tenth of a second for the whole app, the best one six. */
const encodings: Readonly<Record<string, (data: string | Uint8Array) => Promise<Uint8Array>>> = {
  br: (data) => promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};

/** The compressed files by their names, which change with their content. */
const packed = new Map<string, Promise<Uint8Array>>();

function pack(name: string, { type, data }: Content, accepted = ''): Promise<Content> | Content {
  const encoding = Object.keys(encodings).find((each) => accepted.includes(each));
  const headers = { 'cache-control': 'public, max-age=31536000, immutable', vary: 'accept-encoding' };
  if (!encoding || !/^text|json|svg|ttf/.test(type)) return new Content(type, data, headers);
  const key = `${encoding} ${name}`;
  const work = packed.get(key) ?? encodings[encoding]!(data);
  packed.set(key, work);
  return work.then((small) => new Content(type, small, { ...headers, 'content-encoding': encoding }));
}

/**
 * The exported web app: its files, and its one page for all other addresses. Files with a hash in their name are cached
 * for good; a browser asks for the others each time, and gets them if they have changed.
 */
export async function webApp(
  root: string,
  path: string,
  headers: IncomingHttpHeaders,
): Promise<Reply | undefined> {
  const named = await file(root, path);
  if (named && /[-.][0-9a-f]{32}\.\w+$/.test(path))
    return { status: 200, content: await pack(root + path, named, String(headers['accept-encoding'])) };
  const content =
    named ?? (headers.accept?.includes('text/html') ? await file(root, '/index.html') : undefined);
  if (!content) return undefined;
  const etag = `"${createHash('sha1').update(content.data).digest('hex')}"`;
  const isKnown = headers['if-none-match'] === etag;
  return {
    status: isKnown ? 304 : 200,
    content: new Content(content.type, isKnown ? '' : content.data, { 'cache-control': 'no-cache', etag }),
  };
}
