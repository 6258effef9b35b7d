import type { Area } from './area';
import { engine } from './areas/engine';
import { homePage } from './areas/home';
import { market } from './areas/market';
import { onboarding } from './areas/onboarding';
import { orders } from './areas/orders';
import { session } from './areas/session';
import { shell } from './areas/shell';
import { start } from './areas/start';
import { stepUp } from './areas/stepUp';
import { user } from './areas/user';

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
