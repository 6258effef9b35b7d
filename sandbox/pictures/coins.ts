import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { coins } from '../world/market';
import { discColour, letterDisc } from './discs';
import { outlined } from './svg';

const { resolve } = createRequire(import.meta.url);

/** The logo of a coin, found by its symbol or by the key of its picture. */
export async function coinPicture(key: string): Promise<string> {
  const symbol = coins.find((coin) => coin.picture === key)?.symbol ?? key;
  try {
    return await readFile(resolve(`cryptocurrency-icons/svg/color/${symbol}.svg`), 'utf8');
  } catch {
    return outlined(letterDisc(symbol.slice(0, 1).toUpperCase(), discColour(symbol)));
  }
}
