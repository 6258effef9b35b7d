import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import { compare } from '@/core/money/decimal';
import { groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { own } from '@/core/records';
import { updateUserProperties } from '@/core/telemetry/analytics';
import { logEvent, logService } from '@/core/telemetry/log';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { useWallet } from '@/features/shared/balances/useWallet';
import type { AmountRules, Verdict } from '@/features/shared/orders/checkAmount';
import { type Share, shareOf, useAmount, useVerdict } from '@/features/shared/orders/useAmount';
import { useFreeCoins } from '@/features/trading/useFreeCoins';
import { largestOrder } from './fees';
import { paymentText } from './paymentText';
import { orderOf, type TradeFormProps } from './props';
import { useLimits } from './useLimits';
import { hasFeesOnTop, useTotal } from './useTotal';

/** The rupees to buy with, or the coins to sell. Undefined while unknown. */
function useBalance(symbol: string, isBuy: boolean): number | undefined {
  useFreshHoldings('CRYPTO');
  const coins = useFreeCoins(symbol);
  const rupees = useWallet();
  return isBuy ? rupees : coins;
}

const PAGE = 'TRADEINPUT';

/** Reports orders for which the fees were too much. */
function useShortageLogged(props: TradeFormProps, type: string, { flaw }: Verdict, balance: unknown) {
  const { isFeeOutEnabledCoin, isFadeEnabled } = props.getMaxTradeAmount ?? {};
  const { symbol, trade } = orderOf(props);
  const log = useEffectEvent(() => {
    const facts = { page: PAGE, ...trade, assetSymbol: symbol.toUpperCase(), orderType: type };
    if (!isFadeEnabled) return logService({ name: 'Fee out Low Balance Error Thrown', allProperties: facts });
    return logEvent({
      screen_name: 'Trade Form',
      event_name: 'Fade Low Balance Error Thrown',
      event_properties: { data: { value: facts } },
    });
  });
  useEffect(() => {
    if (flaw === 'shortOfFees') log();
  }, [flaw]);
  const isCharged = isFeeOutEnabledCoin && flaw !== 'empty' && flaw !== 'tooMuch';
  useEffect(() => {
    if (isCharged) updateUserProperties({ fee_out: true, inr_balance: balance });
  }, [isCharged, balance]);
}

/** The amount of an order, its cost, and whether the order is possible. */
export function useSum(props: TradeFormProps, type: string) {
  const { inputDetails, percentData = [], getMaxTradeAmount: fees = {} } = props;
  const { symbol, isBuy, decimals, trade } = orderOf(props);
  const balance = useBalance(symbol, isBuy);
  const { limits, load } = useLimits(symbol, isBuy, inputDetails);
  const isLimit = type.toUpperCase() === 'LIMIT';
  const [least, most] = isLimit
    ? [limits.limitOrderMinTradeLimit, limits.limitOrderMaxTradeLimit]
    : [limits.instantOrderMinTradeLimit, limits.instantOrderMaxTradeLimit];

  const affordable = hasFeesOnTop(type) ? largestOrder(balance, fees, decimals) : undefined;
  const {
    amount,
    share,
    pick,
    type: typeAmount,
  } = useAmount(percentData, ({ label, value }) =>
    label?.toUpperCase() === 'MAX' && affordable ? affordable : shareOf(balance, value, decimals),
  );
  const sum = parseAmount(amount) ?? 0;
  const cost = useTotal(
    { userInput: sum, orderType: type, symbol, isBuyType: isBuy, availableAmount: balance },
    fees,
    decimals,
  );

  const rules: AmountRules = {
    verb: isBuy ? 'buy' : 'sell',
    least,
    most,
    others: isLimit
      ? []
      : [{ most: limits.limitOrderMaxTradeLimit, words: inputDetails.instantOrderMaxError }],
    balance,
    payable: cost.total,
    // when the backend's own total fits the balance, the app's limit does not count
    affordable: cost.isTold && compare(cost.total, balance) <= 0 ? undefined : affordable,
    recharge: isBuy ? (fees.isFeeOutEnabledCoin && sum ? 'Recharge' : 'Recharge Wallet') : undefined,
    show: (text) => (isBuy ? paymentText(text, true) : `${groupIndian(text)} ${symbol.toUpperCase()}`),
  };
  const verdict = useVerdict(amount, own(props.onClickInfo, type) && rules);
  useShortageLogged(props, type, verdict, balance);
  return {
    amount,
    sum,
    balance,
    least,
    most,
    share,
    typeAmount,
    pickShare({ label }: Share) {
      Keyboard.dismiss();
      logService({
        name: 'Increment Button Clicked',
        allProperties: { page: PAGE, buttonText: label, ...trade },
      });
      pick(label);
    },
    cost,
    verdict,
    /** Loads the limits again, because another kind of order may have others. */
    renewLimits: load,
  };
}
