import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { Text } from '@/design-system/basics/Text';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import type { IconName } from '@/design-system/theme/vocabulary';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { useWallet } from '@/features/shared/balances/useWallet';
import { type PriceRange, useLimitPrice } from '@/features/shared/orders/limitPrice';
import { PadScreen } from '@/features/shared/orders/PadScreen';
import { SharePills } from '@/features/shared/orders/SharePills';
import type { Share } from '@/features/shared/orders/useAmount';
import { depositOf } from './deposit';
import { DOLLARS, judgeLimit } from './rules';

export interface LimitFormProps {
  headerTitle?: string;
  /** Address of the logo. */
  assetLogo?: string;
  headerLeftIcon?: IconName;
  buttonCTA?: string;
  orderDetails: { mode?: string };
  /** Texts: a heading, the size of the order, and the current price. */
  amountDetails?: { title?: string; depositCoinAmount?: string | number; currentPriceText?: string };
  /** In dollars. */
  currentPrice?: number;
  inputDetails: PriceRange & { inputTitle?: string; defaultInputPlaceholder?: string; currency?: string };
  /** Prices to choose from, as parts of the current price: 0.98 is 2 % less. */
  percentData?: readonly Share[];
  /** Where the order goes on. Its `depositCoinAmount` is the number of shares. */
  onClickInfo: { page?: string; params?: AnyRecord };
  loadPageEvent?: { eventDetails?: EventDetails };
}

const dollars = (amount: unknown) => formatCurrency(amount, DOLLARS);

/** The size of the order, and the current price. */
const Amount = ({ title, depositCoinAmount, currentPriceText }: LimitFormProps['amountDetails'] & object) => (
  <View style={{ alignItems: 'center', gap: 4 }}>
    <Text weight={700}>{title ?? ''}</Text>
    <Text variant="header2" weight={800}>
      {depositCoinAmount ?? ''}
    </Text>
    <Text variant="label2" color="grey01_black04">
      {currentPriceText ?? ''}
    </Text>
  </View>
);

/** The form for the price of a limit order for a US stock. */
export const LimitForm = widget<LimitFormProps>(
  'USStockTradeFormLimit',
  { required: ['orderDetails', 'inputDetails', 'onClickInfo'] },
  (props) => {
    const { inputDetails, currentPrice, percentData = [], onClickInfo } = props;
    const isBuy = props.orderDetails.mode?.toUpperCase() === 'BUY';
    const { price, share, type, pick } = useLimitPrice({ isBuy, currentPrice, precision: 2 });

    useFreshHoldings('USST');
    const wallet = useWallet('USST');
    const shares = onClickInfo.params?.depositCoinAmount;
    const verdict = judgeLimit(price, { isBuy, shares, range: inputDetails, wallet });
    const { leadsTo, missing } = verdict;

    const opened = useEffectEvent(() => logEvent(props.loadPageEvent?.eventDetails));
    useEffect(() => opened(), []);

    const submit = () => {
      if (leadsTo === 'deposit') return navigate('DEPOSIT', depositOf(onClickInfo.params, missing));
      if (onClickInfo.page)
        navigate(onClickInfo.page, { ...onClickInfo.params, limitPrice: parseAmount(price) });
    };
    return (
      <PadScreen
        picture={props.assetLogo ?? ''}
        title={props.headerTitle}
        icon={props.headerLeftIcon}
        buttonTitle={verdict.title ?? (props.buttonCTA || 'Continue')}
        isDisabled={!leadsTo}
        onSubmit={submit}
      >
        <Amount {...props.amountDetails} />
        <TextInput
          title={inputDetails.inputTitle}
          labelColor="grey01_black04"
          placeholder={inputDetails.defaultInputPlaceholder}
          prefix={inputDetails.currency}
          size="lg"
          isLocalisedInput
          precision={2}
          value={price}
          errorMessage={verdict.error}
          subTextRight={`Min: ${dollars(inputDetails.inputRangeMin)} | Max: ${dollars(inputDetails.inputRangeMax)}`}
          onChange={type}
        />
        <SharePills shares={percentData} chosen={share} onPick={pick} />
      </PadScreen>
    );
  },
);
