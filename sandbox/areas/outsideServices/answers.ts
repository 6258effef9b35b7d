/*
 * Serves font files and lists them with the other areas of this folder. The folder of a font is
 * its id up to the first dot: `700Bold.ttf` is looked up as `/700Bold/Figtree_700Bold.ttf`.
 */
import { type Area, Refusal } from '../../server/area';
import { file } from '../../server/web';
import { identity } from './identity';
import { payment } from './payment';
import { told } from './told';

/** The typeface of the app, for web pages. */
const fonts: Area = {
  rest: {
    'GET /fonts/*': async ({ id = '' }: { id?: string }) => {
      const [weight] = id.split('.');
      const font = await file('node_modules/@expo-google-fonts/figtree', `/${weight}/Figtree_${id}`);
      if (!font) throw new Refusal(404, 'There is no such font');
      return font;
    },
  },
};

export const outsideServices: readonly Area[] = [fonts, identity, payment, told];
