import { randomUUID } from 'node:crypto';

/** A number between 0 and 1 that looks random and is always the same for the same text. */
export function chance(seed: string): number {
  let hash = 2166136261;
  for (let i = 0; i < seed.length; i++) hash = Math.imul(hash ^ seed.charCodeAt(i), 16777619);
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/** One of the list's entries, always the same for the same text. */
export const choose = <T>(seed: string, list: readonly T[]): T =>
  list[Math.floor(chance(seed) * list.length)] as T;

/** The number of an order, always the same for the same text. No address takes it for an amount: "4071-229355". */
export const orderNumber = (seed: string = randomUUID()): string =>
  String(1e9 + Math.floor(9e9 * chance(seed))).replace(/^\d{4}/, '$&-');
