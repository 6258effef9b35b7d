import type { Area } from '../server/area';
import { listOfEndings, listOfPages } from '../server/missingPage';
import { auth } from './auth/answers';
import { engagement } from './engagement/answers';
import { engine } from './engine/answers';
import { fixedDeposits } from './fixedDeposits/answers';
import { funds } from './funds/answers';
import { home } from './home/answers';
import { kyc } from './kyc/answers';
import { alerts } from './market/alerts';
import { market } from './market/answers';
import { asset } from './market/asset';
import { lists } from './market/lists';
import { newsArea } from './market/news';
import { search } from './market/search';
import { outsideServices } from './outsideServices/answers';
import { payments } from './payments/answers';
import { portfolio } from './portfolio/answers';
import { orders } from './portfolio/orders';
import { statements } from './portfolio/statements';
import { shell } from './shell/answers';
import { stocks } from './stocks/answers';
import { support } from './support/answers';
import { trading } from './trading/answers';
import { sending } from './trading/sending';
import { stakeSteps } from './trading/stakeSteps';
import { staking } from './trading/staking';

/** One folder an area; a new area is one more line here. */
const areas: readonly Area[] = [
  asset,
  alerts,
  ...auth,
  ...engagement,
  ...engine,
  ...funds,
  home,
  ...kyc,
  market,
  lists,
  newsArea,
  ...payments,
  ...orders,
  portfolio,
  search,
  sending,
  ...shell,
  stakeSteps,
  staking,
  statements,
  ...stocks,
  ...support,
  trading,
  ...fixedDeposits,
  ...outsideServices,
];

function entries<K extends Exclude<keyof Area, 'tenant'>>(part: K): NonNullable<Area[K]> {
  const all = areas.flatMap((area) => Object.entries(area[part] ?? {}));
  const names = all.map(([name]) => name);
  const twice = names.find((name, i) => names.indexOf(name) !== i);
  if (twice) throw new Error(`two areas of the sandbox answer ${twice}`);
  return Object.fromEntries(all) as NonNullable<Area[K]>;
}

export const operations = entries('operations');
/** The tenants that areas name, by the root fields of their operations. */
export const tenants = Object.fromEntries(
  areas.flatMap(({ tenant, operations = {} }) => Object.keys(operations).map((name) => [name, tenant])),
);
export const feeds = entries('feeds');
export const rest = entries('rest');
const laidOut = { ...entries('pages'), ENDINGS: listOfEndings(entries('endings')) };
export const pages: NonNullable<Area['pages']> = { ...laidOut, PAGES: listOfPages(Object.keys(laidOut)) };
export const documents = entries('documents');
export const parameters = entries('parameters');
