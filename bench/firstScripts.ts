import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { Figure } from './figure';

/** What a browser has to fetch before the first screen: all scripts that the page of the exported app names. */
export function firstScripts(folder: string): Figure {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const sizes = [...page.matchAll(/<script src="([^"]+)"/g)].map(
    ([, path]) => gzipSync(readFileSync(folder + path), { level: 9 }).length,
  );
  return {
    what: 'scripts before the first screen, compressed',
    measured: sizes.reduce((sum, size) => sum + size, 0) / 1000,
    unit: 'KB',
    // areas add a few KB each; a library that belongs into a late file adds more than that
    bound: { most: 860 },
  };
}
