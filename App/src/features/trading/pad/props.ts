import type { IconName } from '@/design-system/theme/vocabulary';
import type { OrderChoice } from '@/features/shared/orders/OrderTypes';
import type { Share } from '@/features/shared/orders/useAmount';
import type { Fees } from './fees';
import type { NextPage } from './openNextPage';
import type { LimitTexts } from './useLimits';

export interface TradeFormProps {
  headerTitle?: string;
  headerLeftIcon?: IconName;
  /** A purchase where the mode is "BUY", else a sale. */
  orderDetails: { symbol?: string; mode?: string };
  inputDetails: LimitTexts & {
    inputTitle?: string;
    defaultInputPlaceholder?: string;
    /** In front of the amount and its limits. */
    currency?: string;
    /** The error message for an amount that only a limit order can have. */
    instantOrderMaxError?: string;
  };
  /** Parts of the balance. "MAX" leaves out what the fees of the order take. */
  percentData?: readonly Share[];
  orderTypeTitle?: string;
  orderTypesData: readonly OrderChoice[];
  defaultOrderType?: string;
  precision?: { inr_decimal_precision?: number; coin_qty_decimal_precision?: number };
  sipDetails?: { defaultSIPDate?: number; label?: string };
  /** The button's title for each kind of order, and where it leads. */
  buttonCTA?: Readonly<Record<string, string>>;
  onClickInfo: Readonly<Record<string, NextPage>>;
  getMaxTradeAmount?: Fees;
}

/** What is ordered, as all parts of the form need it. */
export function orderOf({ orderDetails, precision = {} }: TradeFormProps) {
  const { symbol = '', mode = '' } = orderDetails;
  const isBuy = mode.toUpperCase() === 'BUY';
  const { inr_decimal_precision = 0, coin_qty_decimal_precision = 0 } = precision;
  return {
    symbol,
    isBuy,
    decimals: isBuy ? inr_decimal_precision : coin_qty_decimal_precision,
    /** The order, as the events of the form name it. */
    trade: { assetClass: 'Crypto', assetSymbol: symbol, tradeType: mode.toUpperCase() },
  };
}
