/*
 * Draws the total of the user's coins as two rows of two figures: cost and worth above, profit in
 * rupees and in percent below. Each figure starts from the props of the layout. Once the store's
 * coin summary has an invested value other than zero, the figures made from it are laid over those
 * props.
 */
import { View } from 'react-native';
import { useStore } from '@/data/store/useStore';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { coinSummary, summaryFigures } from '@/features/portfolio/summary/classes';

export interface PortfolioSummaryCardProps {
  investedValue?: string;
  investedValueLabel?: string;
  currentValue?: string;
  currentValueLabel?: string;
  profitLoss?: string;
  profitLossLabel?: string;
  profitLossPercentage?: string;
  profitLossPercentageLabel?: string;
  /** Colour of the profit, in rupees and in percent. */
  pnlTextColor?: TextColour;
}

/** What the user's coins have cost, what they are worth, and what they have brought. */
export const PortfolioSummaryCard = widget<PortfolioSummaryCardProps>('PortfolioSummaryCard', {}, (given) => {
  // A missing invested_value gives NaN, which is as falsy as 0, so in both cases the result is {}
  // and the layout's own values stay on the card.
  const live = useStore((_, entry) => {
    const summary = coinSummary(entry);
    return Number(summary.invested_value) ? summaryFigures(summary) : {};
  });
  // The live figures are spread last so that they win; a prop they don't contain, such as a label,
  // keeps its given value.
  const card = { ...given, ...live };
  // Without pnlTextColor this passes undefined, and Figure falls back to black01.
  const change = { color: card.pnlTextColor } as const;
  return (
    // the card is bright in both themes, so its content must not change with the theme
    <Card theme="dark" color="green09" p="sm" pt="xl" gap={20} radius="xl" hasTopRadius={false}>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
        <Figure value={card.investedValue} label={card.investedValueLabel} />
        <Figure value={card.currentValue} label={card.currentValueLabel} isRight />
      </View>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
        <Figure value={card.profitLoss} label={card.profitLossLabel} {...change} />
        <Figure
          value={card.profitLossPercentage}
          label={card.profitLossPercentageLabel}
          {...change}
          isRight
        />
      </View>
    </Card>
  );
});

interface FigureProps {
  value?: string;
  label?: string;
  color?: TextColour;
  isRight?: boolean;
}

/**
 * Only null and undefined become '--'; an empty string is drawn as it is.
 */
const Figure = ({ value, label = '', color = 'black01', isRight }: FigureProps) => (
  <View style={{ alignItems: isRight ? 'flex-end' : 'flex-start', flexShrink: 1 }}>
    <Text variant="value3" weight={800} color={color}>
      {value ?? '--'}
    </Text>
    <Text variant="label2" color="black04">
      {label}
    </Text>
  </View>
);
