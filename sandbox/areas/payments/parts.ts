import type { ActionRequest, TypedNode } from '@/core/layout';
import { note, text } from '@/core/nodes';
import { page } from '../../parts';
import type { PageAnswer } from '../../server/area';
import type { Account } from '../../world/accounts';
import { toNextStep } from '../kyc/missing';
import { bankRecordOf } from '../shell/records';

// Widgets, actions and hooks that the app has yet to learn. Once it knows one, the compiler does, too: then `node`,
// `fed` or a plain record takes the place of these.

export const coming = (type: string, attributes: object = {}, ...subComponents: TypedNode[]) =>
  ({ type, attributes, subComponents }) as object as TypedNode;
export const action = (name: string, params: object = {}, page?: string) =>
  ({ name, params, page }) as object as ActionRequest;
export const fedBy = (hookIdentifier: string, node: TypedNode) =>
  ({ ...node, hookType: 'DYNAMIC', hookIdentifier }) as object as TypedNode;

/** The user's own account, as "HDFC Bank ··5678". */
export function ownBank(account: Account): string {
  const { bank_name = 'your bank', account_number = '' } = bankRecordOf(account);
  return `${bank_name} ··${account_number.slice(-4)}`;
}

/** Money moves only for those whom we know. All others are led to what is missing. */
export const notYet = (account: Account, title: string, purpose: string): PageAnswer =>
  page(
    title,
    text('Before money can move', { variant: 'header3', weight: 800, mb: 'xs', mt: 'lg' }),
    note('It goes between your wallet and your own bank account only, so we have to know you.', { mb: 'lg' }),
    toNextStep(account, purpose),
  );
