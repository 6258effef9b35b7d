/*
 * Describes sample widgets for Indian stocks and the store entries that they read. The entries
 * under `state` are shared by all groups, so one changed value can alter several samples: the
 * order type, for example, decides the title of the first order button.
 */
import { node } from '@/core/nodes';
import { named, press, type Samples } from '@/design-system/frame/samples';

/**
 * Leads to `change` in `sample_share` below, which is -0.42. The price takes its colour from it,
 * and the chip its figure, while the chart's range is a day.
 */
const DAY = 'localState.componentState.sample_share.change';
/**
 * An amount above zero, shared by the size and the trigger price.
 */
const entered = { value: '5', error: '' };
/**
 * The order buttons take just `params` from this and run the action by its name themselves.
 */
const onClick = { name: 'pushPostConsolidatingStateIdentifiers', params: {} } as const;
/**
 * The buttons choose their own icon by whether they are enabled, so none is given here.
 */
const look = { isButtonFluid: true, iconPosition: 'forward_leading', iconSize: 'xxs' } as const;

export const samples: Samples = {
  title: 'Indian stocks',
  about: 'The price above a chart, and the buttons that lead on from each page of an order.',
  state: {
    sample_share: { price: '2,931.40', change: '-0.42' },
    state_switchGroupPills_order_type_main: 'Limit',
    state_ie_trade_textInput_main: entered,
    state_ie_trade_limit_textInput_main: { value: '1', error: 'Its exchange takes ₹2,345.12 or more' },
    state_ie_trade_stop_loss_trigger_textInput_main: entered,
    attributes_ie_trade_stop_loss_price_pill_main: 'Market',
  },
  nodes: [
    named(
      'Above the chart of a day',
      node('ieassetHeaderPrice', {
        stateKey: 'localState.componentState.sample_share.price',
        percentageStateKey: DAY,
        prefix: '₹',
        variant: 'header1',
        weight: 800,
      }),
      node('ieAssetHeaderChip', { displayText: 'RELIANCE', percentageStateKey: DAY, isLogoHidden: true }),
    ),
    named('A share that has not moved', node('ieAssetHeaderChip', { displayText: 'TCS', percentChange: 0 })),
    named(
      'After the size of an order that is to name its price',
      node('ieTradeButton', {
        ...look,
        title: 'Check your order',
        limitPriceText: 'Set your price',
        actions: { onClick },
      }),
    ),
    named(
      'After a price that the exchange does not take',
      node('ieLimitTradeButton', { ...look, title: 'Check your order', actions: { onClick } }),
    ),
    named(
      'After the price at which a loss is to be stopped',
      node('ieSLTradeButton', { ...look, title: 'Check your order', actions: { onClick } }),
    ),
    named('Turns when it is pressed', node('refreshIcon', { name: 'refresh_white', actions: press })),
  ],
};
