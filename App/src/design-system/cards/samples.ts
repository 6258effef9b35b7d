/*
 * Lists the cards for the sample pages in three sections: collapsible cards, next steps and
 * alerts. Small helpers build the repeated texts, padding and lines, and the sections combine them
 * with nodes named by their type. `press` supplies a ready set of actions, from which the alert
 * takes `onClick` to serve as its `onRemove`.
 */
import type { Page } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { picture, press, section } from '@/design-system/frame/sampleNodes';

const title = (words: string) => text(words, { variant: 'title3', weight: 700 });
const note = (words: string) => text(words, { variant: 'body', color: 'grey01_black04' });
/**
 * Gives contents a margin at the sides and below but none above, so they follow closely on a
 * title.
 */
const padded = (...nodes: Page[]) => box({ px: 'sm', pb: 'sm' }, ...nodes);
/**
 * Pushes label and value to opposite edges of one row.
 */
const line = (label: string, value: string) =>
  box(
    { flexDirection: 'row', justifyContent: 'space-between', py: 'xxs' },
    note(label),
    text(value, { variant: 'body', weight: 700 }),
  );

/**
 * Shared by two cards, one of which adds a badge and the other the loading state.
 */
const deposit = {
  icon: 'wallet_white',
  label: 'Deposit',
  pillLabel: 'Add',
  pillIcon: 'right_triangle_arrow_black',
  actions: press,
};

/**
 * The figures of the order agree with each other: 0.0125 times 56,12,345 is about 70,154, and the
 * fee of 140 makes 70,294. Change them together. In the secondary card the children are listed as
 * footer, body and title, the reverse of the usual order. The second alert has no actions, which
 * shows the card without a way to remove it.
 */
export const cardSamples: readonly Page[] = [
  section(
    'Collapsible card',
    'Its middle part opens at a press on the header.',
    node(
      'collapsibleCard',
      { isChildrenFluid: true },
      title('Why is my order pending?'),
      padded(note('The exchange has your order and waits for a seller at your price.')),
    ),
    node(
      'collapsibleCard',
      { headerIndex: 2, footerIndex: 1, isChildrenFluid: true, isOpened: true, iconAlign: 'center' },
      title('Bitcoin'),
      text('Bought on 12 May', { variant: 'label2', color: 'grey01_black04' }),
      padded(line('Amount', '0.0125 BTC'), line('Price', '₹56,12,345'), line('Fee', '₹140')),
      padded(line('Total', '₹70,294')),
    ),
    node(
      'collapsibleCard',
      { variant: 'secondary', footerIndex: 1, isChildrenFluid: true },
      padded(text('This footer stands at the upper edge.', { variant: 'body', mt: 'sm' })),
      padded(note('And this body opens upwards.')),
      title('A card on its head'),
    ),
  ),
  section(
    'Next steps',
    'What the user has to do, or may do.',
    node('accountSetupStepsCard', {
      currentStep: 3,
      totalSteps: 4,
      subtitle: 'Almost there',
      icon: 'right_triangle_arrow_black',
      title: 'Verify your identity to start investing',
      imageSrc: picture('onboarding_portfolio'),
      CTALabel: 'Continue',
      backgroundColor: 'blue06',
      progressBarColor: 'purple01',
      progressBarBackgroundColor: 'blue09',
      actions: press,
    }),
    node('addPayeeCard', {
      accountNo: '50100 4412 9087',
      bankName: 'HDFC Bank',
      image: picture('onboarding_returns'),
      imageWidth: 84,
      imageHeight: 84,
      backgroundColor: 'purple01',
      actions: press,
    }),
    node('assetActionCard', { ...deposit, badgeLabel: 'New', badgeVariant: 'new' }),
    node('assetActionCard', { ...deposit, isLoading: true }),
  ),
  section(
    'Alert',
    'Something to know, and to put away where that is allowed.',
    node('alertCard', {
      icon: 'pending_orange',
      title: 'Your bank account needs a check',
      subTitle: 'Withdrawals wait until then.',
      actions: { onRemove: press.onClick },
    }),
    node('alertCard', { icon: 'circled_tick_green', title: 'Your KYC is complete' }),
  ),
];
