import type { Area } from '../server/area';
import { session } from './auth/answers';
import { onboarding } from './auth/onboarding';
import { stepUp } from './auth/stepUp';
import { engine } from './engine/answers';
import { homePage } from './home/answers';
import { market } from './market/answers';
import { shell } from './shell/answers';
import { start } from './shell/start';
import { user } from './shell/user';
import { orders } from './trading/answers';

/** One file an area; a new area is one more line here. */
const areas: readonly Area[] = [
  engine,
  homePage,
  market,
  onboarding,
  orders,
  session,
  shell,
  start,
  stepUp,
  user,
];

function entries<K extends keyof Area>(part: K): NonNullable<Area[K]> {
  const all = areas.flatMap((area) => Object.entries(area[part] ?? {}));
  const names = all.map(([name]) => name);
  const twice = names.find((name, i) => names.indexOf(name) !== i);
  if (twice) throw new Error(`two areas of the sandbox answer ${twice}`);
  return Object.fromEntries(all) as NonNullable<Area[K]>;
}

export const operations = entries('operations');
export const feeds = entries('feeds');
export const rest = entries('rest');
export const pages = entries('pages');
export const documents = entries('documents');
