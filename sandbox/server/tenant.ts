import { own } from '@/core/records';
import * as auth from '@/data/catalogue/auth';
import * as engagement from '@/data/catalogue/engagement';
import * as deposits from '@/data/catalogue/fixedDeposits';
import * as funds from '@/data/catalogue/funds';
import * as home from '@/data/catalogue/home';
import * as kyc from '@/data/catalogue/kyc';
import { factsOf, fieldOf } from '@/data/catalogue/operation';
import * as pages from '@/data/catalogue/pages';
import * as payments from '@/data/catalogue/payments';
import * as portfolio from '@/data/catalogue/portfolio';
import * as prices from '@/data/catalogue/prices';
import * as start from '@/data/catalogue/start';
import * as stocks from '@/data/catalogue/stocks';
import * as support from '@/data/catalogue/support';
import * as trading from '@/data/catalogue/trading';
import { tenants } from '../areas';
import { type Caller, Refusal } from './area';

const catalogue = [
  ...[auth, engagement, deposits, funds, home, kyc, pages],
  ...[payments, portfolio, prices, start, stocks, support, trading],
];
/** The tenants that the app's catalogue names, by root field. */
const listed = Object.fromEntries(
  catalogue
    .flatMap((part) => Object.values(part))
    .flatMap((entry) => ('definitions' in entry ? [[fieldOf(entry), factsOf(entry).tenant]] : [])),
);

/**
 * Why an operation is not carried out if it was sent to another service than its own. Who names no tenant at all is not
 * the app.
 */
export function strayOf(name: string, { headers }: Caller): Refusal | undefined {
  const sent = headers['x-tenant'];
  const tenant = own(listed, name) ?? own(tenants, name);
  if (!tenant || sent === undefined || sent === tenant) return undefined;
  return new Refusal(404, `${name} belongs to ${tenant}, and was sent to "${sent}"`);
}
