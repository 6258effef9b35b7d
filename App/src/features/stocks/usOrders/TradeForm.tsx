import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { formatCurrency, groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useUnchanged } from '@/core/react/useUnchanged';
import { type AnyRecord, own } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { TimeOutInfoCard } from '@/design-system/cards/TimeOutInfoCard';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import type { IconName } from '@/design-system/theme/vocabulary';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { useWallet } from '@/features/shared/balances/useWallet';
import type { PriceRange } from '@/features/shared/orders/limitPrice';
import { OrderTypes } from '@/features/shared/orders/OrderTypes';
import { PadScreen } from '@/features/shared/orders/PadScreen';
import { SharePills } from '@/features/shared/orders/SharePills';
import { type Share, shareOf, useAmount, useVerdict } from '@/features/shared/orders/useAmount';
import { loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { openWithAccount } from '@/features/stocks/account/accountGate';
import { log } from '@/features/stocks/account/log';
import { depositOf } from './deposit';
import { useFreeShares } from './freeShares';
import { DOLLARS, isInDollars, SHARES, sizeRules } from './rules';

/** A value for each order type, by the label of the type. */
type ByType<T> = Readonly<Record<string, T>>;

export interface TradeFormProps {
  headerTitle?: string;
  /** Address of the logo. */
  assetLogo?: string;
  headerLeftIcon?: IconName;
  /** A purchase where the mode is "BUY", else a sale. */
  orderDetails: { symbol?: string; mode?: string };
  inputDetails: PriceRange & { inputTitle?: string; defaultInputPlaceholder?: string };
  /** Numbers of shares for a limit order, else parts of what the user has. */
  percentData?: ByType<readonly Share[]>;
  orderTypeTitle?: string;
  orderTypesData: readonly { label: string }[];
  defaultOrderType?: string;
  buttonCTA?: ByType<string>;
  onClickParams: ByType<{ page?: string; params?: AnyRecord }>;
  marketStatus?: { isOpen?: unknown; title?: string; subTitle?: string; description?: string; time?: string };
}

/** The form for the size of an order for a US stock: dollars for a market purchase, shares for all other orders. */
export const TradeForm = widget<TradeFormProps>(
  'USStockTradeForm',
  { required: ['orderDetails', 'inputDetails', 'orderTypesData', 'onClickParams'] },
  (props) => {
    const { inputDetails, marketStatus, percentData = {}, buttonCTA = {} } = props;
    const { symbol = '', mode = '' } = props.orderDetails;
    const [type, setType] = useState(props.defaultOrderType ?? '');
    const order = { isBuy: mode.toUpperCase() === 'BUY', isLimit: type.toUpperCase() === 'LIMIT' };
    const { isBuy, isLimit } = order;
    const isMoney = isInDollars(order);

    useFreshHoldings('USST');
    useEffect(() => void attempt(loadUsStockAccount), []);
    const dollars = useWallet('USST');
    const shares = useFreeShares(symbol);
    const balance = isBuy ? dollars : shares;

    const pills = own(percentData, type) ?? [];
    const size = useAmount(pills, ({ value }) =>
      // shares are not rounded: a user who sells everything must not keep a fraction
      isLimit ? String(value) : shareOf(balance, value, isMoney ? 2 : Number.POSITIVE_INFINITY),
    );
    const rules = sizeRules(order, inputDetails, balance);
    const next = own(props.onClickParams, type);
    // until the user has chosen an order type, the button would lead nowhere
    const verdict = useVerdict(size.amount, next && rules);
    const isZero = verdict.flaw === 'empty' && size.amount !== '';

    const facts = { assetSymbol: symbol, tradeType: mode.toUpperCase() };
    const title = verdict.title ?? (own(buttonCTA, type) || 'Continue');
    const isUnchanged = useUnchanged(type, size.amount);
    const submit = () => {
      const { leadsTo, missing } = verdict;
      const isShort = leadsTo === 'deposit';
      log(isShort ? 'Recharge Wallet Clicked' : 'Trade Submit button click', {
        ...facts,
        buttonText: title,
        orderType: type.toUpperCase(),
      });
      return openWithAccount(
        isShort
          ? { page: 'DEPOSIT', params: depositOf(next?.params, missing) }
          : { page: next?.page, params: { ...next?.params, depositCoinAmount: parseAmount(size.amount) } },
        isUnchanged,
      );
    };

    const unit = isMoney ? '$' : '';
    const shown = (limit: unknown) => formatCurrency(limit, SHARES);
    const most = isBuy ? 'No Limit' : shown(inputDetails.inputRangeMax);
    return (
      <PadScreen
        picture={props.assetLogo ?? ''}
        title={props.headerTitle}
        icon={props.headerLeftIcon}
        buttonTitle={title}
        isDisabled={!verdict.leadsTo}
        onSubmit={submit}
      >
        {marketStatus?.isOpen === false && (
          <TimeOutInfoCard
            title={marketStatus.title ?? ''}
            subTitle={marketStatus.subTitle ?? ''}
            description={marketStatus.description ?? ''}
            time={marketStatus.time ?? ''}
          />
        )}
        <TextInput
          title={isLimit ? 'Enter no. of Shares' : inputDetails.inputTitle}
          labelColor="grey01_black04"
          placeholder={inputDetails.defaultInputPlaceholder}
          prefix={unit}
          size="lg"
          autoFocus
          isLocalisedInput
          precision={isLimit ? 0 : 2}
          value={size.amount}
          errorMessage={isZero ? rules.words?.tooLittle : verdict.error}
          subTextLeftLabel={isBuy ? 'Wallet:' : 'Available:'}
          // with all decimals: "MAX" fills in the same number
          subTextLeftValue={(isBuy ? formatCurrency(balance, DOLLARS) : groupIndian(balance)) || '--'}
          subTextRight={`Min: ${unit}${shown(rules.least)} | Max: ${most}`}
          onChange={size.type}
        />
        <SharePills
          shares={pills}
          chosen={size.share}
          onPick={({ label }) => {
            Keyboard.dismiss();
            log('Increment Button Clicked', {
              page: 'US Stocks Trade Screen',
              assetSymbol: symbol,
              tradeType: type.toUpperCase(),
              buttonText: label,
            });
            size.pick(label);
          }}
        />
        <OrderTypes
          title={props.orderTypeTitle}
          types={props.orderTypesData.map(({ label }) => ({ label }))}
          chosen={type}
          onChoose={({ label }) => {
            log('Order Type Selection Clicked', { ...facts, buttonText: label });
            setType(label);
            size.type('');
          }}
        />
      </PadScreen>
    );
  },
);
