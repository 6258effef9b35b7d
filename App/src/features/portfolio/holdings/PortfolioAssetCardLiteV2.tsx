import { directionOf, trendColour } from '@/core/money/change';
import { groupIndian } from '@/core/money/format';
import { type AnyRecord, isRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { Card } from '@/design-system/basics/Card';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { isGiven, signedRupees } from '@/design-system/financial/kit/figures';
import { widget } from '@/design-system/frame/widget';
import {
  belowOf,
  Figures,
  gainOf,
  HoldingCard,
  type HoldingProps,
  hasFigures,
  headingOf,
} from './HoldingCard';

export interface PortfolioAssetCardLiteV2Props extends HoldingProps {
  /** With "v2" the card does not show the user's leveraged position in the coin; with any other value it does. */
  boostOrderVersion?: string;
  bottomTailText?: string;
  /** Address of the picture beside `bottomTailText`. */
  bottomTailIcon?: string;
}

/** Fields of the holding in the store that replace the layout's values. 0 counts as a value. */
const fields = {
  amount: 'total_balance_formatted',
  percentChange: 'profit_loss_percentage_formatted',
  percentChangeLabel: 'profit_loss_percentage_label',
  footerValue1: 'current_value_formatted_and_shortened',
  footerValue2: 'invested_value_with_fee_rounded_formatted_and_shortened',
  footerLabel3: 'profit_loss_label',
  footerValue3: 'profit_loss_formatted_and_shortened',
  percentChangeWithSign: 'profit_loss',
} as const;

/** Shows the server's words in place of the figures that are unknown while an order is only partly done. */
const unknown = (words: string) => ({
  percentChange: words,
  percentChangeWithSign: 0,
  percentChangeLabel: 'Profit%',
  footerValue2: words,
  footerLabel3: 'Total Profit',
  footerValue3: words,
});

function liveValues(holding: unknown): Partial<PortfolioAssetCardLiteV2Props> {
  if (!isRecord(holding)) return {};
  const live = Object.entries(fields).flatMap(([name, field]) =>
    isGiven(holding[field]) ? [[name, holding[field]]] : [],
  );
  const words = holding.stringForNotAvailableData;
  return { ...Object.fromEntries(live), ...(words ? unknown(String(words)) : undefined) };
}

/** One of the user's coins, at its live price. */
export const PortfolioAssetCardLiteV2 = widget<PortfolioAssetCardLiteV2Props>(
  'PortfolioAssetCardLiteV2',
  {},
  (given) => {
    const { coinSymbol, boostOrderVersion = 'v2' } = given;
    const live = useStore((_, entry) =>
      liveValues(coinSymbol && entry(`portfolioData.portfolio_balance.${coinSymbol}`)),
    );
    const boost = useStore(
      (_, entry) =>
        coinSymbol &&
        boostOrderVersion !== 'v2' &&
        (entry(`portfolioBoostData.portfolio_balance.${coinSymbol}`) as AnyRecord | undefined),
    );
    const card = { ...given, ...live };
    const below = belowOf(card.earnFooter, card.children);
    return (
      <HoldingCard
        name={card.coinName}
        heading={headingOf(card, groupIndian(card.amount) || card.amount)}
        gain={gainOf(card)}
        gainLabel={card.percentChangeLabel}
        footer={hasFigures(given) && <Figures {...card} />}
        below={
          boost ? (
            <>
              {below}
              <BoostedStrip {...given} gain={boost.profitLoss} />
            </>
          ) : (
            below
          )
        }
        isBoosted={!!boost}
        onClick={card.onClick}
      />
    );
  },
);

interface BoostedStripProps extends Pick<PortfolioAssetCardLiteV2Props, 'bottomTailIcon' | 'bottomTailText'> {
  gain: unknown;
}

/** A strip under the card with the gain of the user's leveraged position in the coin. */
function BoostedStrip({ bottomTailText = '', bottomTailIcon, gain = 0 }: BoostedStripProps) {
  const text = signedRupees(gain);
  return (
    <Card color="black02" px="sm" py="xs" gap={8} flexDirection="row" alignItems="center">
      <Text variant="label2" weight={700} numberOfLines={1} flexShrink={1}>
        {bottomTailText}
      </Text>
      {!!bottomTailIcon && (
        <Picture addresses={[bottomTailIcon]} resizeMode="contain" style={{ width: 16, height: 16 }} />
      )}
      <Card flexGrow={1} alignItems="flex-end">
        <Text variant="label2" weight={700} color={trendColour(directionOf(gain))}>
          {text.replace(/^[+-]/, '$& ')}
        </Text>
      </Card>
    </Card>
  );
}
