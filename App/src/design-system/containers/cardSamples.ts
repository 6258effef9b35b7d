/*
 * Lists sample cards as plain page data, with a type, attributes and subcomponents in the shape of
 * `Page`. The helpers `text`, `line` and `padded` build the nested parts, and most pressable
 * samples share the one action `click`. Picture addresses are put together from `ASSET_URL` when
 * the module is loaded, so the settings must be readable by then.
 */
import { calculatedENV } from '@/core/config/settings';
import type { Page } from '@/core/layout';

/**
 * Borrowed from `Page`, so the helpers follow when its attributes change.
 */
type Attributes = Page['attributes'];

/**
 * `look` is spread last and would therefore replace the words if it carried a `text` of its own.
 */
const text = (words: string, look?: Attributes): Page => ({
  type: 'text',
  attributes: { text: words, ...look },
});
/**
 * A container without rounded corners that serves purely as a row, with the label at one edge and
 * the value at the other.
 */
const line = (label: string, value: string): Page => ({
  type: 'cardContainer',
  attributes: { radius: 'zero', flexDirection: 'row', justifyContent: 'space-between', py: 'xxs' },
  subComponents: [
    text(label, { variant: 'body', color: 'grey01_black04' }),
    text(value, { variant: 'body', weight: 700 }),
  ],
});
/**
 * Insets the contents at the sides and below; the missing space above is why the footer sample
 * sets `mt` on its own text.
 */
const padded = (...subComponents: Page[]): Page => ({
  type: 'cardContainer',
  attributes: { radius: 'zero', px: 'sm', pb: 'sm' },
  subComponents,
});

/** Any action that shows that something was pressed. */
const click = {
  name: 'handleShowToast',
  params: { toastType: 'positive', message: 'Pressed' },
} as const;

/**
 * The order of the subcomponents matters, because `headerIndex` and `footerIndex` are plain
 * numbers that refer to it: adding or moving a child means checking both. The alert appears once
 * with `onRemove` and once without actions, and the deposit card once with a badge and once
 * loading. The loading card keeps its action, so a press during loading can be tried too.
 */
export const cardSamples: readonly Page[] = [
  {
    type: 'collapsibleCard',
    attributes: { isChildrenFluid: true },
    subComponents: [
      text('Why is my order pending?', { variant: 'title3', weight: 700 }),
      padded(
        text('The exchange has your order and waits for a seller at your price.', {
          variant: 'body',
          color: 'grey01_black04',
        }),
      ),
    ],
  },
  {
    type: 'collapsibleCard',
    attributes: {
      headerIndex: 2,
      footerIndex: 1,
      isChildrenFluid: true,
      isOpened: true,
      iconAlign: 'center',
    },
    subComponents: [
      text('Bitcoin', { variant: 'title3', weight: 700 }),
      text('Bought on 12 May', { variant: 'label2', color: 'grey01_black04' }),
      padded(line('Amount', '0.0125 BTC'), line('Price', '₹56,12,345'), line('Fee', '₹140')),
      padded(line('Total', '₹70,294')),
    ],
  },
  {
    type: 'collapsibleCard',
    attributes: { variant: 'secondary', footerIndex: 1, isChildrenFluid: true },
    subComponents: [
      padded(text('This footer stands at the upper edge.', { variant: 'body', mt: 'sm' })),
      padded(text('And this body opens upwards.', { variant: 'body', color: 'grey01_black04' })),
      text('A card on its head', { variant: 'title3', weight: 700 }),
    ],
  },
  {
    type: 'accountSetupStepsCard',
    attributes: {
      currentStep: 3,
      totalSteps: 4,
      subtitle: 'Almost there',
      icon: 'right_triangle_arrow_black',
      title: 'Verify your identity to start investing',
      imageSrc: `${calculatedENV('ASSET_URL')}/assets/onboarding_portfolio.png`,
      CTALabel: 'Continue',
      backgroundColor: 'blue06',
      progressBarColor: 'purple01',
      progressBarBackgroundColor: 'blue09',
      actions: { onClick: click },
    },
  },
  {
    type: 'addPayeeCard',
    attributes: {
      accountNo: '50100 4412 9087',
      bankName: 'HDFC Bank',
      image: `${calculatedENV('ASSET_URL')}/assets/onboarding_returns.png`,
      imageWidth: 84,
      imageHeight: 84,
      backgroundColor: 'purple01',
      actions: { onClick: click },
    },
  },
  {
    type: 'alertCard',
    attributes: {
      icon: 'pending_orange',
      title: 'Your bank account needs a check',
      subTitle: 'Withdrawals wait until then.',
      actions: { onRemove: click },
    },
  },
  { type: 'alertCard', attributes: { icon: 'circled_tick_green', title: 'Your KYC is complete' } },
  {
    type: 'assetActionCard',
    attributes: {
      icon: 'wallet_white',
      label: 'Deposit',
      badgeLabel: 'New',
      badgeVariant: 'new',
      pillLabel: 'Add',
      pillIcon: 'right_triangle_arrow_black',
      actions: { onClick: click },
    },
  },
  {
    type: 'assetActionCard',
    attributes: {
      icon: 'wallet_white',
      label: 'Deposit',
      pillLabel: 'Add',
      pillIcon: 'right_triangle_arrow_black',
      isLoading: true,
      actions: { onClick: click },
    },
  },
];
