import type { TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { page, withFooter } from '../../parts';
import type { PageAnswer } from '../../server/area';
import type { Account } from '../../world/accounts';
import { identityOf, isIdentified, mayTrade } from '../../world/identity';
import { stepList, stepsLeft, toNextStep } from '../kyc/missing';
import { bankRecordOf } from '../shell/records';

/** The user's own account, as "HDFC Bank ··5678". */
export function ownBank(account: Account): string {
  const { bank_name = 'your bank', account_number = '' } = bankRecordOf(account);
  return `${bank_name} ··${account_number.slice(-4)}`;
}

/** The page for a user who may not move money yet. It leads them to what is missing. */
export const notYet = (account: Account, title: string) =>
  withFooter(
    page(
      title,
      text(isIdentified(account) ? stepsLeft(account) : 'Verify your identity first', {
        variant: 'header3',
        weight: 800,
        mb: 'xs',
        mt: 'lg',
      }),
      note('Money moves only between your wallet and your own bank account, so we need to know it is you.', {
        mb: 'lg',
      }),
      stepList(account),
    ),
    toNextStep(account),
  );

/** The page that says what the user lacks to deposit or withdraw dollars. Undefined when nothing is missing. */
export function noDollarsYet(account: Account, title: string): PageAnswer | undefined {
  if (!mayTrade(account)) return notYet(account, title);
  if (identityOf(account).usStocks === 'PASS') return undefined;
  return withFooter(
    page(
      title,
      text('Open an account first', { variant: 'header3', weight: 800, mb: 'xs', mt: 'lg' }),
      note('You need dollars to buy US stocks. A broker in the United States holds them for you.'),
    ),
    button('Open an account', {
      name: 'goToPagePostUSKycValidation',
      page: 'ASSETHOME',
      params: { asset: 'USST' },
    }),
  );
}

/** Where dollars for US stocks have to be sent. */
export const usPayee = ({ phone }: Account) => ({
  Beneficiary: 'Orvanta Securities',
  'Account number': `US${phone}`,
  'SWIFT code': 'DEMOUS33',
});

/** Parts of the wallet to pick in place of typing an amount, and when the money arrives. */
export const sharesToPick = (pill: (share: string) => TypedNode, arrival: string): readonly TypedNode[] => [
  box(
    // the cells of a grid keep half a gap at each side
    { style: { marginHorizontal: -4 } },
    node('gridContainer', { numColumns: 4, overflow: 'visible' }, ...['25%', '50%', '75%', '100%'].map(pill)),
  ),
  node('processingTimeText', {
    text: arrival,
    variant: 'label1',
    color: 'grey01_black04',
    textAlign: 'center',
  }),
];
