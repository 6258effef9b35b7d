/*
 * Draws the limit order form, in which the user sets a price and how long the order may wait, and
 * then opens the next page with both. The price lives in useLimitPrice and changes by typing or by
 * picking a share of the current price; judgePrice checks it on each render and decides about the
 * error and the button. The validity is separate state. The size of the order is only shown here,
 * not changed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { logEvent, logRecord } from '@/core/telemetry/log';
import { Text } from '@/design-system/basics/Text';
import { PillSwitch } from '@/design-system/fields/PillSwitch';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import type { IconName } from '@/design-system/theme/vocabulary';
import { judgePrice, type PriceRange, useLimitPrice } from '@/features/shared/orders/limitPrice';
import { PadScreen } from '@/features/shared/orders/PadScreen';
import { SharePills } from '@/features/shared/orders/SharePills';
import type { Share } from '@/features/shared/orders/useAmount';
import { paymentText } from './paymentText';

export interface LimitFormProps {
  headerTitle?: string;
  headerLeftIcon?: IconName;
  /**
   * A missing symbol or mode is read as an empty text, and an empty mode is treated as selling.
   */
  orderDetails: { symbol?: string; mode?: string };
  amountDetails?: { title?: string; depositCoinAmount?: number | string; currentPriceText?: string };
  /** In rupees for a coin. */
  currentPrice?: number;
  inputDetails: PriceRange & { inputTitle?: string; defaultInputPlaceholder?: string; currency?: string };
  /** Prices to choose from, as parts of the current price: 0.98 is 2 % less. */
  percentData?: readonly Share[];
  expiryPeriodTitle?: string;
  /** For how many days the order may wait. */
  expiryData?: readonly Share[];
  precision: { coin_rate_decimal_display_precision?: number; coin_qty_decimal_precision?: number };
  buttonCTA?: string;
  /**
   * Without a page the button logs its event and opens nothing. The params are handed on to the
   * next page.
   */
  onClickInfo: { page?: string; params?: AnyRecord & { eventDetails?: EventDetails } };
  loadPageEvent?: { eventDetails?: EventDetails };
  logServiceEvent?: { limitValidityClicked?: AnyRecord; incrementButtonClicked?: AnyRecord };
}

/**
 * Serves both as the only period when the layout sends none and as the first choice.
 */
const WEEK: Share = { label: '7D', value: 7 };
/** The longest price that can be typed: digits and the point. */
const LONGEST = 14;

/** The size of the order, and the current price. */
function Amount({ isBuy, form }: { isBuy: boolean; form: LimitFormProps }) {
  // The details are optional; without them the title stays empty and the price reads "--".
  const { title, depositCoinAmount, currentPriceText } = form.amountDetails ?? {};
  return (
    <View style={{ alignItems: 'center', gap: 4 }}>
      <Text variant="label1" weight={700} color="grey01_black04">
        {title}
      </Text>
      <Text variant="header2" weight={800}>
        {paymentText(depositCoinAmount, isBuy, form.precision.coin_qty_decimal_precision)}
      </Text>
      <Text variant="label1" color="grey01_black04" textAlign="center">
        {`Current Price ${currentPriceText ?? '--'}`}
      </Text>
    </View>
  );
}

/** The form for the price of a limit order, and for how long it waits. */
export const LimitForm = widget<LimitFormProps>(
  'TradeFormLimit',
  { required: ['orderDetails', 'inputDetails', 'precision', 'onClickInfo'] },
  (props) => {
    // These defaults stand in only for undefined, not for null.
    const { inputDetails, currentPrice = 0, percentData = [], expiryData = [WEEK] } = props;
    const { onClickInfo, logServiceEvent } = props;
    const { symbol = '', mode = '' } = props.orderDetails;
    // The case of the mode does not matter, so "buy" counts as well; anything else is a sale.
    const isBuy = mode.toUpperCase() === 'BUY';
    const { coin_rate_decimal_display_precision: precision = 2 } = props.precision;
    const { inputRangeMin, inputRangeMax, currency } = inputDetails;
    // A missing bound keeps the currency: with ₹ as currency, 100 gives "₹100" and no bound gives
    // "₹--".
    const show = (limit?: unknown) => `${currency ?? ''}${limit ?? '--'}`;

    // Holds the price as the text in the field and the share that was picked. Typed text goes in
    // through limit.type, where a text of more than 14 characters without its commas is replaced
    // by the price from before.
    const limit = useLimitPrice({ isBuy, currentPrice, precision });
    const { price } = limit;
    // Until a period is chosen, submit sends 7 days, whichever periods the layout offers.
    const [validity, setValidity] = useState(WEEK);
    // Derived anew on each render and not stored, so the error and the disabled button cannot lag
    // behind the price.
    const { isFine, error } = judgePrice(price, inputDetails, {
      precision,
      stripSymbols: !isBuy,
    });

    // The effect event reads the current props without being a dependency, so the effect can run
    // on mount alone and later renders do not log the opening again.
    const opened = useEffectEvent(() => logEvent(props.loadPageEvent?.eventDetails));
    useEffect(() => opened(), []);

    // The tap is logged before the page is looked at. The price and the period come after the
    // spread, so they win over params of the same name. The price leaves as a number, not as the
    // text of the field: with the 7D pill, expiryPeriod is 7.
    const submit = () => {
      logEvent(onClickInfo.params?.eventDetails);
      if (!onClickInfo.page) return;
      navigate(onClickInfo.page, {
        ...onClickInfo.params,
        limitPrice: parseAmount(price),
        expiryPeriod: validity.value,
      });
    };
    // Shared by the two events below, so that both name the trade in the same way.
    const trade = { assetClass: 'CRYPTO', assetSymbol: symbol };
    return (
      <PadScreen
        symbol={symbol}
        title={props.headerTitle}
        icon={props.headerLeftIcon}
        buttonTitle={props.buttonCTA || 'Continue'}
        isDisabled={!isFine}
        onSubmit={submit}
      >
        <Amount isBuy={isBuy} form={props} />
        <TextInput
          title={inputDetails.inputTitle}
          labelColor="grey01_black04"
          placeholder={inputDetails.defaultInputPlaceholder}
          prefix={currency}
          size="lg"
          isLocalisedInput
          precision={precision}
          value={price}
          isOwned
          errorMessage={error}
          subTextRight={`Min: ${show(inputRangeMin)} | Max: ${show(inputRangeMax)}`}
          onChange={(text) => limit.type(text.replaceAll(',', '').length <= LONGEST ? text : price)}
        />
        <SharePills
          shares={percentData}
          chosen={limit.share}
          onPick={(share) => {
            // Picking goes through the hook, which keeps the price and the highlighted share
            // together.
            limit.pick(share);
            logRecord(logServiceEvent?.incrementButtonClicked, {
              ...trade,
              page: 'Set Limit Screen',
              tradeType: 'Limit',
              buttonText: share.label,
            });
          }}
        />
        <View style={{ gap: 12 }}>
          <Text variant="title3" weight={700} color="grey01_black04">
            {props.expiryPeriodTitle ?? ''}
          </Text>
          <PillSwitch
            labels={expiryData.map(({ label }) => label)}
            chosen={validity.label}
            onChoose={(label, i) => {
              // The labels are mapped from expiryData in order, so the index always finds its
              // period. The pill is marked by its label, which therefore has to be unique. This
              // event carries the mode as tradeType, whereas the one for the price shares carries
              // "Limit".
              setValidity(expiryData[i]!);
              logRecord(logServiceEvent?.limitValidityClicked, {
                ...trade,
                tradeType: mode,
                validity: label,
              });
            }}
          />
        </View>
      </PadScreen>
    );
  },
);
