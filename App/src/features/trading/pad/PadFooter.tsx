import { View } from 'react-native';
import { own } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { inWords } from './inWords';
import { orderOf, type TradeFormProps } from './props';
import type { useSum } from './useSum';

interface PadFooterProps {
  form: TradeFormProps;
  type: string;
  sum: ReturnType<typeof useSum>;
  onSubmit: () => unknown;
}

/** What the order costs in all, where fees come on top. */
function Total({ form, sum: { cost } }: PadFooterProps) {
  const { symbol, isBuy } = orderOf(form);
  return (
    <View style={{ width: '38%', gap: 4 }}>
      <Text variant="title1" weight={800} isLoading={cost.isWaiting} shimmerWidth={80}>
        {inWords(cost.total, isBuy)}
      </Text>
      <Text variant="label2" color="grey01_black04">
        {isBuy ? 'Total payable including Fees' : `Total ${symbol.toUpperCase()} to be sold`}
      </Text>
    </View>
  );
}

/** Leads on with the order, to a deposit, or to another try. */
export function PadFooter(props: PadFooterProps) {
  const { form, type, sum, onSubmit } = props;
  const { cost, verdict } = sum;
  const hasTotal = form.getMaxTradeAmount?.isFeeOutEnabledCoin;
  const look = hasTotal
    ? ({ size: 'medium', iconPosition: 'right', isButtonFluid: true } as const)
    : ({ size: 'large', iconPosition: 'forward_leading', isButtonFluid: true } as const);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      {hasTotal && <Total {...props} />}
      <View style={{ flex: 1 }}>
        {cost.hasFailed ? (
          <Button {...look} title="Retry" icon="refresh_black" iconSize="xxs" onClick={cost.retry} />
        ) : (
          <Button
            {...look}
            title={verdict.title ?? own(form.buttonCTA, type) ?? 'Continue'}
            icon="right_triangle_arrow_black"
            disabled={!verdict.leadsTo || cost.isWaiting}
            onClick={onSubmit}
          />
        )}
      </View>
    </View>
  );
}
