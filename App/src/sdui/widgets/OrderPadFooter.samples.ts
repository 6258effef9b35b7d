/*
 * Shows the footer in three conditions: driven by expressions over the entries in `state`, with no
 * properties at all, and with long amounts beside a loading button while the other is hidden.
 */
import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { OrderPadFooter } from './OrderPadFooter';

/**
 * Does nothing when pressed, but its presence matters: a pair of label and value takes the button
 * role only when it has a handler.
 */
const ignore = () => {};

/**
 * In the first example the result for `rightValue` replaces the "--", so ₹12,000 is shown.
 */
export const samples: Samples = {
  title: 'Foot of an order form',
  about: 'What the order comes to, and what can be done about it. It follows the form.',
  nodes: [
    fromCode(OrderPadFooter, {
      footerTitle: 'Market orders are filled at the best price',
      leftLabel: 'Required',
      rightLabel: 'Available',
      rightValue: '--',
      attributesFromRedux: {
        leftValue: 'gallery_total_main',
        rightValue: 'gallery_balance_main',
        leftButtonTitle: '"Buy for " + gallery_total_main',
        leftButtonDisabled: 'parseFloat(gallery_total_main) > parseFloat(gallery_balance_main)',
      },
      rightButtonVariant: 'secondary',
      onRightPress: ignore,
      onLeftButtonPress: ignore,
      onRightButtonPress: ignore,
    }),
    named('As it is', fromCode(OrderPadFooter, {})),
    named(
      'At work, with one button and long values',
      fromCode(OrderPadFooter, {
        leftLabel: 'Required for this order',
        leftValue: '₹12,34,56,789.10',
        rightLabel: 'Available balance',
        rightValue: '₹98,76,54,321.00',
        leftButtonLoading: true,
        hideRightButton: true,
      }),
    ),
  ],
  state: { gallery_total_main: '₹4,500.30', gallery_balance_main: '₹12,000' },
};
