import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Content } from '../server/area';
import { artwork } from './artwork';
import { coinPicture } from './coins';
import { icon } from './icons';
import { toPng } from './svg';

const png = async (svg: string, width: number) => new Content('image/png', await toPng(svg, width));

/** The kinds of pictures on the asset host. "_light" before the ending asks for the light theme's variant. */
const KINDS: readonly [
  path: RegExp,
  draw: (name: string, isLight: boolean) => Promise<Content | undefined>,
][] = [
  [
    /^\/halcyra-static-assets\/icons\/general\/png\/(\w+?)(_light)?\.png$/,
    async (name, isLight) => {
      const drawing = await icon(name, isLight);
      return drawing === undefined ? undefined : png(drawing, 192);
    },
  ],
  [
    /^\/halcyra-static-assets\/icons\/coins\/(\w+?)(_light)?\.svg$/,
    async (name) => new Content('image/svg+xml', await coinPicture(name)),
  ],
  [/^\/public\/coins\/(\w+)\.png$/, async (name) => png(await coinPicture(name.toLowerCase()), 192)],
  [/^\/halcyra-static-assets\/(?:(?:assets|icons\/ie)\/)?([\w-]+?)(_light)?\.(?:png|jpg)$/, artwork],
  [/^\/ov_dravo\/(?:banners|mf-assets)\/([\w+-]+?)(_light)?\.(?:jpg|png)$/, artwork],
  // every film and every animation is the same, whatever its name
  [
    /^\/halcyra-static-assets\/assets\/([\w-]+)\.mp4$/,
    async () => new Content('video/mp4', await readFile(join(import.meta.dirname, 'film.mp4'))),
  ],
  [
    /^\/halcyra-static-assets\/assets\/([\w-]+)\.json$/,
    async () => new Content('application/json', await readFile('assets/pulse.json')),
  ],
];

const drawn = new Map<string, Promise<Content | undefined>>();

export function picture(path: string): Promise<Content | undefined> | undefined {
  for (const [pattern, draw] of KINDS) {
    const [, name, light] = pattern.exec(path) ?? [];
    if (!name) continue;
    const done = drawn.get(path) ?? draw(name, light !== undefined);
    drawn.set(path, done);
    return done;
  }
  return undefined;
}
