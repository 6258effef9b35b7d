import { parseAmount } from '@/core/money/parse';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import { money } from './figures';

export interface DifferenceProps extends TextRecord {
  value?: string | number;
  /** Store path of the live difference. */
  stateKey?: string;
}

/** The amount by which a price has changed. A rise has a plus sign. */
export function Difference({ value, stateKey, ...look }: DifferenceProps) {
  const live = useLive(stateKey, value);
  const text = money(live, '');
  const sign = (parseAmount(live) ?? 0) > 0 && !text.startsWith('+') ? '+' : '';
  return (
    <Text variant="label2" weight={700} color="grey01_black04" numberOfLines={1} {...look}>
      {sign + text}
    </Text>
  );
}
