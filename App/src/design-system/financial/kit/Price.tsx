import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import type { TextLook } from '@/design-system/theme/textStyle';
import { money } from './figures';

export interface PriceProps extends TextLook {
  /** Shown while the store has no price. 0 counts as no price. */
  value?: string | number;
  /** Path of the live price in the store. */
  stateKey?: string;
  currency?: string;
}

/** A price that follows the store. When it moves, nothing but this text repaints. */
export function Price({ value, stateKey, currency, ...look }: PriceProps) {
  const live = useLive(stateKey, value);
  return (
    <Text variant="value4" weight={800} numberOfLines={1} {...look}>
      {money(live || value, currency)}
    </Text>
  );
}
