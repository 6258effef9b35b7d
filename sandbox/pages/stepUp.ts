import type { Page } from '@/core/layout';

type Attributes = NonNullable<Page['attributes']>;

const text = (words: string, look: Attributes = {}): Page => ({
  type: 'text',
  attributes: { text: words, ...look },
});
const box = (attributes: Attributes, ...subComponents: Page[]): Page => ({
  type: 'cardContainer',
  attributes,
  subComponents,
});
const line = (label: string, value: string) =>
  box(
    { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
    text(label, { variant: 'body', color: 'grey01_black04' }),
    text(value, { variant: 'body', weight: 700, textAlign: 'right', flexShrink: 1 }),
  );

interface Order {
  title: string;
  lines: Readonly<Record<string, string>>;
  button: string;
  useCase: string;
  done: string;
}

/** What the user has prepared, and what the app may do only after a check. */
export const orders = {
  withdrawal: {
    title: 'Withdraw to your bank',
    lines: { Amount: '₹25,000', To: 'HDFC Bank ••5678', Arrives: 'within 2 hours' },
    button: 'Withdraw ₹25,000',
    useCase: 'WITHDRAWAL',
    done: '₹25,000 is on its way to your bank account.',
  },
  fund: {
    title: 'Invest in a fund',
    lines: { Amount: '₹5,000 a month', Fund: 'Nifty 50 Index Fund', From: '5th of next month' },
    button: 'Invest ₹5,000',
    useCase: 'MUTUAL_FUND_TRADE',
    done: 'Your monthly investment of ₹5,000 is set up.',
  },
} as const satisfies Record<string, Order>;
export type OrderName = keyof typeof orders;

const header: Page = box(
  { flexDirection: 'row', alignItems: 'center', gap: 12, py: 'sm' },
  {
    type: 'icon',
    attributes: {
      name: 'left_arrow_white',
      accessibilityLabel: 'Back',
      isPadding: true,
      actions: { onClick: { name: 'goBack' } },
    },
  },
  text('Confirm your orders', { variant: 'title1', weight: 700, renderAs: 'h1' }),
);

const card = (order: OrderName): Page => {
  const { title, lines, button } = orders[order];
  return box(
    { color: 'black01', radius: 'lg', p: 'sm', gap: 12 },
    text(title, { variant: 'title1', weight: 700 }),
    ...Object.entries(lines).map(([label, value]) => line(label, value)),
    {
      type: 'button',
      attributes: {
        title: button,
        isButtonFluid: true,
        actions: {
          onClick: {
            name: 'callAPI',
            params: { queries: [{ name: 'beginOrderCheck', type: 'mutation', variables: { order } }] },
          },
        },
      },
    },
  );
};

/** Orders that wait for the user's PIN or an OTP. */
export const ordersToConfirm: readonly Page[] = [header, box({ gap: 16 }, card('withdrawal'), card('fund'))];

/** Where the user lands after the check. */
export const orderDone = ({ params = {} }: { params?: { order?: OrderName } }) => ({
  pageAttributes: { isCenter: true, removePtr: true },
  components: [
    box(
      { gap: 16, alignItems: 'center', pb: 'xl' },
      { type: 'icon', attributes: { name: 'circled_tick_green', size: 'xxl' } },
      text('Done', { variant: 'header3', weight: 800, renderAs: 'h1' }),
      text(orders[params.order ?? 'withdrawal'].done, {
        variant: 'body',
        color: 'grey01_black04',
        textAlign: 'center',
      }),
      {
        type: 'button',
        attributes: {
          title: 'Back to home',
          variant: 'secondary',
          actions: { onClick: { name: 'goToPage', page: 'HOME' } },
        },
      },
    ),
  ],
});
