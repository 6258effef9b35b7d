import type { ActionParams, TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { all, headerRow, line, open, type page, set, tile } from '../../parts';
import type { Caller, PageAnswer } from '../../server/area';
import type { Account } from '../../world/accounts';
import { identityOf } from '../../world/identity';
import { LIMIT } from '../../world/mandates';
import { rupees } from '../../world/market';
import { times } from '../../world/times';

// What the pages about auto-pay share.

export const RESULT = 'MUTUAL_FUNDS_AUTOPAY_FEEDBACK_SCREEN';
/** For how long the app has to wait for a mandate, as a parameter of its page. */
export const waiting = () => ({ timeRemaining: times.exchange / 1000 });

/** Gives a node the name by which a screen of the app finds it. */
export const called = (componentIdentifier: string, node: TypedNode): TypedNode => ({
  ...node,
  componentIdentifier,
});

/** Opens or closes a sheet of the page, by the app's name for it. */
export const sheetChange = (name: string, more: ActionParams = {}) =>
  ({ name: 'handleMFToggleBottomSheet', params: { name, ...more } }) as const;

export function bankName(account: Account): string {
  const { bank } = identityOf(account);
  return bank ? `${bank.bankName} ··${bank.accountNumber.slice(-4)}` : '';
}

export const facts = (account: Account, ...more: TypedNode[]) =>
  tile(line('From', bankName(account)), line('Each payment', `Up to ${rupees(LIMIT, 0)}`), ...more);
export const small = (words: string) => note(words, { textAlign: 'center' });

/** Opens the page on which the user sets up a mandate. The app says which of the two ways its user needs. */
export const setupOf = ({ headers }: Caller, more?: ActionParams) =>
  open(
    headers.mfrtagateway === 'true'
      ? 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2'
      : 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN',
    { calledFrom: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', ...waiting(), ...more },
  );

/** The last page of a flow. The app keeps its last two parts at the lower edge. */
export const ended = (
  { pageAttributes, components }: ReturnType<typeof page>,
  last: TypedNode,
  next = button('Done', { name: 'goBack' }),
): PageAnswer => ({
  pageAttributes,
  components: [...components, box({ pb: 'xs' }, last), next],
});

interface Question {
  /** The entry that opens this question. */
  entry: string;
  title: string;
  words: string;
  stay: string;
}

/** A page that asks the user before its back arrow leads back. */
export const asking = (
  title: string,
  name: string,
  { entry, ...question }: Question,
  ...nodes: readonly TypedNode[]
): PageAnswer => ({
  pageAttributes: { stickyHeaderIndex: 1, topPadding: 'xs' },
  components: [
    headerRow(
      node('icon', {
        name: 'left_arrow_white',
        accessibilityLabel: 'Back',
        isPadding: true,
        actions: { onClick: set({ [entry]: true }) },
      }),
      text(title, { variant: 'title1', weight: 700, renderAs: 'h1' }),
    ),
    ...nodes.slice(0, -1),
    called(
      name,
      node(
        'bottomSheet',
        { actions: { onClose: set({ [entry]: false }) } },
        text(question.title, { variant: 'header3', weight: 700, mb: 'xs' }),
        note(question.words, { mb: 'lg' }),
        called(
          'ctaRow_main',
          box(
            { gap: 8 },
            button('Leave', all(set({ [entry]: false }), { name: 'goBack' }), { variant: 'secondary' }),
            button(question.stay, set({ [entry]: false })),
          ),
        ),
      ),
    ),
    ...nodes.slice(-1),
  ],
});
