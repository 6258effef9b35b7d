import { readFile } from 'node:fs/promises';
import { extname, relative, resolve, sep } from 'node:path';
import { Content } from './area';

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

/** The exported web app: its files, and its one page for every other address that a browser opens. */
export async function webApp(root: string, path: string, accept = ''): Promise<Content | undefined> {
  return (await file(root, path)) ?? (accept.includes('text/html') ? file(root, '/index.html') : undefined);
}
