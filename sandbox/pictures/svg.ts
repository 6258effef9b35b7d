import { createRequire } from 'node:module';
import { Resvg, type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';

const { resolve } = createRequire(import.meta.url);
const FONT: ResvgRenderOptions['font'] = {
  loadSystemFonts: false,
  fontFiles: [resolve('@expo-google-fonts/figtree/800ExtraBold/Figtree_800ExtraBold.ttf')],
  defaultFontFamily: 'Figtree',
};

export async function toPng(svg: string, width: number): Promise<Uint8Array> {
  const options: ResvgRenderOptions = { font: FONT, fitTo: { mode: 'width', value: width } };
  return (await renderAsync(svg, options)).asPng();
}

/** The drawing with its letters as outlines, so that it looks the same where the font is missing. */
export const outlined = (svg: string): string => new Resvg(svg, { font: FONT }).toString();
