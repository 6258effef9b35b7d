/*
 * Builds the order pad and holds the kind of order and the day of the month, while the amount,
 * limits, cost and verdict come from `useSum`. The same `sum` goes to the field, the share pills
 * and the footer, so they agree on one amount. On submit the verdict decides between the deposit
 * page and `openNextPage`, which gets the order as it stood at the press. Staking details from the
 * route travel with that order, and are also put in the store on focus.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { useUnchanged } from '@/core/react/useUnchanged';
import { type AnyRecord, own } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { type OrderChoice, OrderTypes } from '@/features/shared/orders/OrderTypes';
import { PadHeader } from '@/features/shared/orders/PadHeader';
import { SharePills } from '@/features/shared/orders/SharePills';
import { stepBack, TradeStart } from '@/features/trading/flow';
import { useHeaderMessage } from '@/features/trading/useHeaderMessage';
import { openNextPage } from './openNextPage';
import { PadFooter } from './PadFooter';
import { PlanDay } from './PlanDay';
import { paymentText } from './paymentText';
import { orderOf, type TradeFormProps } from './props';
import { useSum } from './useSum';

/** What the route tells of a purchase that begins at the staking pages. */
interface Staking {
  staking?: boolean;
  warning?: string;
  stakingParams?: AnyRecord;
}

/** The field for the amount, with what there is to spend and the limits. */
function AmountField({ form, sum }: { form: TradeFormProps; sum: ReturnType<typeof useSum> }) {
  const { isBuy, decimals } = orderOf(form);
  const { inputTitle, defaultInputPlaceholder, currency = '' } = form.inputDetails;
  // A limit that is not known shows as dashes, as in "Min: ₹-- | Max: ₹--".
  const { least = '--', most = '--' } = sum;
  return (
    <TextInput
      title={inputTitle}
      labelColor="grey01_black04"
      placeholder={defaultInputPlaceholder}
      prefix={currency}
      size="lg"
      autoFocus
      isLocalisedInput
      precision={decimals}
      value={sum.amount}
      errorMessage={sum.verdict.error}
      subTextLeftLabel={isBuy ? 'Wallet:' : 'Balance:'}
      subTextLeftValue={paymentText(sum.balance, isBuy, decimals) || '--'}
      subTextRight={`Min: ${currency}${least} | Max: ${currency}${most}`}
      onChange={sum.typeAmount}
    />
  );
}

/** The order pad: what is to be bought or sold, for how much, and how. */
export const TradeForm = widget<TradeFormProps>(
  'TradeForm',
  { required: ['orderDetails', 'inputDetails', 'orderTypesData', 'onClickInfo'] },
  (props) => {
    const { symbol, trade } = orderOf(props);
    const route = useContext(NavigationRouteContext);
    // Without a route, or with one that has no params, this is an ordinary purchase with no
    // warning.
    const { staking = false, warning = '', stakingParams } = (route?.params ?? {}) as Staking;
    // Keeps the label as the layout spells it, such as "Instant", because `buttonCTA` and
    // `onClickInfo` are looked up by it. Other uses change the case themselves.
    const [type, setType] = useState(props.defaultOrderType ?? '');
    const sum = useSum(props, type);
    useHeaderMessage();

    // As an effect event this reads the newest `stakingParams` without making them a dependency,
    // so the effect below runs on a change of focus or kind, not whenever the route hands over a
    // new object.
    const remember = useEffectEvent((orderType: string) =>
      put('localState', { earnParams: { ...stakingParams, orderType } }),
    );
    const isFocused = useFocused();
    useEffect(() => {
      // on each focus, because the form of another coin may have lain above this one
      if (isFocused) remember(type.toLowerCase());
    }, [isFocused, type]);

    const chooseType = ({ label, isEnabled = true, isEnabledErrMsg }: OrderChoice) => {
      Keyboard.dismiss();
      // A disabled kind still answers a press, so that the user learns the reason. Returning here
      // leaves the earlier choice in place and logs nothing.
      if (!isEnabled)
        return put('user', {
          toasterError: isEnabledErrMsg ?? 'The order type selected is not available',
        });
      logService({
        name: 'Order Type Selection Clicked',
        allProperties: { buttonText: label, ...trade },
      });
      setType(label);
      // Renewed after each accepted choice, without a comparison with the kind chosen before.
      return void sum.renewLimits();
    };

    const { sipDetails } = props;
    // A missing default and a default of 0 both become 2. The layout's day only sets the start: a
    // later change of it does not replace the user's choice.
    const [day, setDay] = useState(sipDetails?.defaultSIPDate || 2);

    // The kind of order is not among these values, so a price for a limit order still leads on
    // after a look at "Instant", but not after a new amount or day.
    const isStillWanted = useUnchanged(sum.amount, day);
    const submit = () => {
      const { leadsTo, missing: depositAmount } = sum.verdict;
      if (leadsTo === 'deposit') {
        logService({ name: 'Recharge Wallet Clicked', allProperties: { symbol, depositAmount } });
        return navigate('DEPOSIT', { depositAmount });
      }
      // A kind without an entry leads nowhere, and the press then does nothing.
      const next = own(props.onClickInfo, type);
      // The params come last, so a `staking` inside them wins over the route's own.
      const stakingData = { staking, ...stakingParams };
      // Upper case, because `openNextPage` compares with "INSTANT", "LIMIT" and "SIP" and ignores
      // other kinds.
      const order = { type: type.toUpperCase(), amount: sum.sum, day, stakingData };
      return next && openNextPage(order, next, isStillWanted);
    };
    return (
      <>
        {/* the screen TRADE has its own `TradeStart` */}
        {route?.name !== 'TRADE' && <TradeStart />}
        <FormScreen
          header={
            <PadHeader
              symbol={symbol}
              title={props.headerTitle}
              icon={props.headerLeftIcon}
              onBack={stepBack}
            />
          }
          footer={<PadFooter form={props} type={type} sum={sum} onSubmit={submit} />}
        >
          <View style={{ gap: 24, paddingVertical: 16 }}>
            {staking && !!warning && (
              <Card color="black01" radius="md" p="sm">
                <Text variant="label1">{warning}</Text>
              </Card>
            )}
            <AmountField form={props} sum={sum} />
            <SharePills shares={props.percentData ?? []} chosen={sum.share} onPick={sum.pickShare} />
            <OrderTypes
              title={props.orderTypeTitle}
              types={props.orderTypesData}
              chosen={type}
              onChoose={chooseType}
            />
            {type.toUpperCase() === 'SIP' && (
              <PlanDay symbol={symbol} label={sipDetails?.label} day={day} onChange={setDay} />
            )}
          </View>
        </FormScreen>
      </>
    );
  },
);
