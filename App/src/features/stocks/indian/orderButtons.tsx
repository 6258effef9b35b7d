import { useState } from 'react';
import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { compare } from '@/core/money/decimal';
import { isRecord } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { type ReadEntry, useStore } from '@/data/store/useStore';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { widget } from '@/design-system/frame/widget';
import { runAction } from '@/sdui/kit/runAction';
import { type AfterHours, AfterHoursSheet } from './AfterHoursSheet';

interface OrderParams extends ActionParams {
  /** The exchange is closed: the order waits until it opens. */
  isAMO?: boolean;
  /** The words of the sheet that warns of this. */
  amoBottomSheetContent?: AfterHours;
}

export interface OrderButtonProps extends ButtonProps {
  /** The exchange watches the share. */
  isUnderSurvelliance?: boolean;
  /** The entry that opens the page's own sheet with this warning. The page closes it. */
  isUnderSurvellianceIndicator?: string;
  /** `onClick` carries the parameters of the next page. */
  actions?: { onClick?: ActionDescriptor & { params?: OrderParams } };
}

const isMarket = (entry: ReadEntry) => entry('state_switchGroupPills_order_type_main') === 'Market';

/** Whether a field has an amount without an error. */
function isEntered(input: unknown): boolean {
  const { value, error } = isRecord(input) ? input : {};
  return compare(value, 0) > 0 && !error;
}

interface Rules {
  /** The user has entered all that the order needs. */
  isComplete: (entry: ReadEntry) => boolean;
  /**
   * Whether nothing is left to enter. If so, the press first warns when the exchange is closed or watches the share.
   */
  isFinal?: (entry: ReadEntry) => boolean;
}

function useOrder({ isComplete, isFinal = () => true }: Rules, props: OrderButtonProps) {
  const state = useStore((_, entry) => ({ isComplete: isComplete(entry), isFinal: isFinal(entry) }));
  const [isAsking, ask] = useState(false);
  const { params = {} }: { params?: OrderParams } = props.actions?.onClick ?? {};
  const { isAMO, amoBottomSheetContent } = params;
  const { isUnderSurvelliance, isUnderSurvellianceIndicator: warning } = props;

  const goOn = () => {
    if (state.isFinal && isUnderSurvelliance && warning) return setEntries({ [warning]: true });
    return runAction('pushPostConsolidatingStateIdentifiers', { page: 'DYNAMIC', params: { ...params } });
  };
  const press = () => (state.isFinal && isAMO ? ask(true) : goOn());
  const sheet = (
    <AfterHoursSheet
      isVisible={isAsking}
      content={amoBottomSheetContent}
      onClose={() => ask(false)}
      onClickFunction={() => {
        ask(false);
        return goOn();
      }}
    />
  );
  return { isComplete: state.isComplete, press, sheet };
}

const orderButton = (name: string, rules: Rules) =>
  widget<OrderButtonProps>(name, {}, (props) => {
    const { isComplete, press, sheet } = useOrder(rules, props);
    return (
      <>
        <Button
          {...props}
          title={props.title || 'Continue'}
          disabled={!isComplete}
          icon={isComplete ? 'right_arrow_black' : 'right_arrow_grey'}
          onClick={press}
        />
        {sheet}
      </>
    );
  });

const MarketButton = orderButton('IETradeButton', {
  isComplete: (entry) => isEntered(entry('state_ie_trade_textInput_main')),
  // other orders still go on to the page for their price
  isFinal: isMarket,
});

export interface TradeButtonProps extends OrderButtonProps {
  /** The title for an order that still needs a price. */
  limitPriceText?: string;
}

/** The button below the size of an order. */
export const IETradeButton = widget<TradeButtonProps>('IETradeButton', {}, ({ limitPriceText, ...props }) => {
  const isAtMarket = useStore((_, entry) => isMarket(entry));
  return <MarketButton {...props} title={isAtMarket ? props.title : (limitPriceText ?? props.title)} />;
});

/** The button below the price of a limit order. */
export const IELimitTradeButton = orderButton('IELimitTradeButton', {
  isComplete: (entry) => isEntered(entry('state_ie_trade_limit_textInput_main')),
});

/** The button below the prices of a stop-loss order. */
export const IESLTradeButton = orderButton('IESLTradeButton', {
  isComplete: (entry) =>
    isEntered(entry('state_ie_trade_stop_loss_trigger_textInput_main')) &&
    (entry('attributes_ie_trade_stop_loss_price_pill_main') === 'Market' ||
      isEntered(entry('state_ie_trade_stop_loss_limit_textInput_main'))),
});
