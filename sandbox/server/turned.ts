import { isRecord } from '@/core/records';
import type { World } from '../world/world';
import { Content } from './area';
import type { Call } from './reply';

/** A number that depends on the whole text. */
function hash(text: string): number {
  let found = 2166136261;
  for (let i = 0; i < text.length; i++) found = Math.imul(found ^ text.charCodeAt(i), 16777619);
  return (found ^ (found >>> 15)) >>> 0;
}

/** What holds a whole page. Without it there is nothing to look at. */
const WHOLE = ['pageLayout', 'components'];

function turn(value: unknown, path: string): unknown {
  if (typeof value === 'number') return String(value);
  if (typeof value === 'string')
    return value !== '' && String(Number(value)) === value ? Number(value) : value;
  if (Array.isArray(value)) return value.map((each, i) => turn(each, `${path}.${i}`));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, each]) => {
      const place = `${path}.${name}`;
      return [name, hash(place) % 10 || WHOLE.includes(name) ? turn(each, place) : null];
    }),
  );
}

const isPage = (value: unknown) => isRecord(value) && WHOLE.some((name) => value[name] != null);

/** The answer as `world.turned` wants it. It is the same each time. */
export function turnedValue(value: unknown, { name, args }: Pick<Call, 'name' | 'args'>, { turned }: World) {
  if (turned === undefined || value instanceof Content || value == null) return value;
  if (typeof turned === 'string')
    return name.startsWith('/') || (turned === 'noData' && isPage(value)) ? value : null;
  const { page, pageName = page }: { page?: string; pageName?: string } = args;
  return turn(JSON.parse(JSON.stringify(value)), `${turned} ${name} ${pageName}`);
}

/** Sessions are no part of it, for without one there is no page. Nor is what a phone itself would have. */
const isPlain = (name: string) => /^\/(sandbox|auth|device)\//.test(name);

export const turnedCall = (call: Call, world: World): Call =>
  isPlain(call.name) ? call : { ...call, answer: async () => turnedValue(await call.answer(), call, world) };
