/*
 * Builds the sample page for order cards, order sheets and IPO cards, with made-up figures. Shared
 * attributes are spread into each sample first and the differences follow, so a later key wins.
 * Cards come in two ways: fromCode takes the component itself, while node takes a registered name.
 * Presses given as functions raise a toast that names what was pressed, so the wiring of a card
 * can be seen without a real order behind it.
 */
import { createElement } from 'react';
import { node } from '@/core/nodes';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { coinLogo, fromCode, named, press, type Samples } from '@/design-system/frame/samples';
import { showToast } from '@/design-system/sheets/toasts';
import { IPOCardV2 } from './IPOCardV2';
import { OrderHistoryCard } from './OrderHistoryCard';
import { OrderCancellationConfirmation, OrderCancellationDetails } from './OrderSheet';

/**
 * Returns a handler instead of showing the toast at once, so building the samples raises none. The
 * void drops whatever showToast returns.
 */
const pressed = (title: string) => () => void showToast({ type: 'action', props: { title } });

/**
 * Base of the samples in the list and in the sheet. A sample that sets assetIcon to undefined
 * after the spread really removes the icon, because a spread key stays overridden even by
 * undefined.
 */
const order = {
  assetName: 'Bitcoin',
  assetSymbol: 'btc',
  assetIcon: coinLogo('bitcoin'),
  orderStatus: 'Partially Executed',
  orderProgress: 40,
  orderType: 'Limit Buy',
  timeStamp: '05 Jan 24, 03:45 PM',
};
/**
 * One element shared by a list card and a sheet. React elements are immutable descriptions, so the
 * same one may be rendered in several places.
 */
const details = createElement(
  Card,
  { px: '4b', pb: '4b' },
  createElement(Text, { variant: 'label1' }, '₹12,500.00 at ₹56,12,345.10 each'),
);

/**
 * Base of the stock cards. The right figure is only a placeholder, "--": the first sample adds a
 * state key for a live value, and the last replaces the text with a long amount that tries the
 * width. The constant assertion keeps the literal types, so that tag stays "EXECUTED" and not any
 * string.
 */
const stock = {
  iconSrc: coinLogo('ethereum'),
  title: 'Buy 10 shares',
  assetName: 'Tata Consultancy Services Limited',
  tag: 'EXECUTED',
  footerLeftPreText: 'Quantity',
  footerLeftText: '10',
  footerMiddlePreText: 'Price',
  footerMiddleText: '₹3,812.40',
  footerRightPreText: 'Today',
  footerRightText: '--',
} as const;

/**
 * The state holds sample_order.change, and the stateKey of the first stock card ends in that same
 * path. Rename both together, or the card no longer finds its figure of -2.5.
 */
export const samples: Samples = {
  title: 'Orders',
  about: 'One order in a list, and what a sheet tells and offers about it.',
  state: { sample_order: { change: -2.5 } },
  nodes: [
    named(
      'In a list: a press opens it',
      fromCode(OrderHistoryCard, {
        ...order,
        children: details,
        ctaLabel: 'Download Invoice',
        ctaClick: pressed('Invoice'),
      }),
      fromCode(OrderHistoryCard, {
        ...order,
        assetName: 'Internet Computer Protocol of the DFINITY Foundation',
        assetIcon: undefined,
        orderStatus: 'Completed',
        orderProgress: 0,
      }),
    ),
    named(
      'In a sheet',
      fromCode(OrderCancellationDetails, {
        ...order,
        children: details,
        ctaProps: [
          { actionLabel: 'Pause', icon: 'pause_green' },
          { actionLabel: 'Cancel', icon: 'circled_cross_red' },
        ],
        // Since pressed only makes a handler, the result has to be called here. Places count from
        // zero, so "Cancel", the second action, shows "Action 1".
        onCancel: (index) => pressed(`Action ${index}`)(),
        onHelp: pressed('Help'),
      }),
    ),
    named(
      'With one action and a warning',
      fromCode(OrderCancellationDetails, {
        ...order,
        assetName: 'Buy Apple',
        assetIcon: undefined,
        orderStatus: 'Pending Cancellation',
        orderProgress: undefined,
        ctaProps: [{ actionLabel: 'Cancel Order', icon: 'circled_cross_red' }],
        disclaimer: 'Orders cannot be cancelled while the exchange checks them.',
        onCancel: pressed('Cancel'),
      }),
    ),
    named(
      'Whether it is meant',
      fromCode(OrderCancellationConfirmation, {
        orderTitle: 'Cancel this order?',
        orderInfo: 'What has been bought already stays yours.',
        ctaLabel: 'Yes, Cancel',
        onCancel: pressed('Cancelled'),
        onClear: pressed('Kept'),
      }),
    ),
    named(
      'Stocks, the last figure live',
      node('ieOrderHistoryCard', {
        ...stock,
        statusIcon: 'circled_tick_green',
        stateKey: 'localState.componentState.sample_order.change',
        footerRightTextProps: { isMarketPrice: true },
        actions: press,
      }),
      node('ieOrderHistoryCard', {
        ...stock,
        iconSrc: undefined,
        tag: 'REJECTED',
        tagBackgroundColor: 'error',
      }),
      node('ieOrderHistoryCard', { ...stock, tag: undefined, footerRightText: '₹12,03,03,812.40' }),
    ),
    named(
      'New on the market',
      fromCode(IPOCardV2, {
        iconProps: { src: coinLogo('bitcoin'), size: 'lg' },
        tagProps: { textProps: { children: 'NEW' } },
        titleProps: { children: 'Brisk Technovision Solutions and Services Limited' },
        isSME: true,
        rightIconWithTextProps: { icon: 'right_triangle_arrow_white' },
        sectorProps: { children: 'Software' },
        dateProps: { children: '24 Jan 2024' },
        onClick: pressed('IPO'),
      }),
      fromCode(IPOCardV2, { titleProps: { children: 'Brisk Technovision' } }),
    ),
  ],
};
