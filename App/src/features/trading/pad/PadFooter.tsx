import { View } from 'react-native';
import { own } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { paymentText } from './paymentText';
import { orderOf, type TradeFormProps } from './props';
import type { useSum } from './useSum';

interface PadFooterProps {
  form: TradeFormProps;
  type: string;
  sum: ReturnType<typeof useSum>;
  onSubmit: () => unknown;
}

/** The total cost of the order, in a row above the button: side by side, both would be cut on narrow phones. */
function Total({ form, sum: { cost } }: PadFooterProps) {
  const { symbol, isBuy } = orderOf(form);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }}>
      <Text variant="label1" color="grey01_black04" flexShrink={1}>
        {isBuy ? 'Total payable including Fees' : `Total ${symbol.toUpperCase()} to be sold`}
      </Text>
      <Text variant="title1" weight={800} isLoading={cost.isWaiting} shimmerWidth={80}>
        {paymentText(cost.total, isBuy)}
      </Text>
    </View>
  );
}

const look = { size: 'large', iconPosition: 'forward_leading', isButtonFluid: true } as const;

/** The button that goes on with the order, leads to a deposit, or tries again. */
export function PadFooter(props: PadFooterProps) {
  const { form, type, sum, onSubmit } = props;
  const { cost, verdict } = sum;
  return (
    <View style={{ gap: 12 }}>
      {form.getMaxTradeAmount?.isFeeOutEnabledCoin && <Total {...props} />}
      {cost.hasFailed ? (
        <Button {...look} title="Retry" icon="refresh_black" iconSize="xxs" onClick={cost.retry} />
      ) : (
        <Button
          // two buttons: a user who comes back from the deposit can press the order button at once
          key={verdict.leadsTo === 'deposit' ? 'deposit' : 'order'}
          {...look}
          title={verdict.title ?? (own(form.buttonCTA ?? {}, type) || 'Continue')}
          icon="right_triangle_arrow_black"
          disabled={!verdict.leadsTo || cost.isWaiting}
          onClick={onSubmit}
        />
      )}
    </View>
  );
}
