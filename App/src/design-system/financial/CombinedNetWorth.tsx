/*
 * Draws the total of the user's investments on a bright card. The change is read once, and its
 * result feeds both the glow behind the figures and the chip next to the total, so the two can't
 * disagree. Label and chip are extras; the total decides whether there is a card.
 */
import { View } from 'react-native';
import { readChange } from '@/core/money/change';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { TextVariant } from '@/design-system/theme/vocabulary';
import { ChangeChip } from './kit/ChangeChip';
import { isGiven, money } from './kit/figures';
import { Glow } from './kit/Glow';
import { onBright } from './kit/onBright';

export interface CombinedNetWorthProps {
  /** The total. Without it, the card is not drawn. */
  amount?: string | number;
  /**
   * May be missing: the glow then gets no direction, and the chip is handed whatever readChange
   * returned.
   */
  percentChange?: string | number;
  label?: string;
  labelVariant?: TextVariant;
}

/** What all investments of the user are worth together. */
export const CombinedNetWorth = widget<CombinedNetWorthProps>(
  'CombinedNetWorth',
  {},
  ({ amount, percentChange, label = '', labelVariant = 'label2' }) => {
    // Has to come before the drawing, since a label or a change alone would leave a card without
    // its figure.
    if (!isGiven(amount)) return null;
    const change = readChange(percentChange);
    return (
      <Card color="white_green" p="sm" isOverflowHidden>
        <Glow direction={change?.direction} />
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 }}>
          <Text variant="header3" weight={800} color="black01">
            {money(amount)}
          </Text>
          <ChangeChip change={change} />
        </View>
        <Text variant={labelVariant} weight={700} {...onBright}>
          {label}
        </Text>
      </Card>
    );
  },
);
