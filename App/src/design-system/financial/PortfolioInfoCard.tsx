/*
 * Stacks what is known about a holding: balance and worth, buy price and gain, a staking strip,
 * locked funds, a boosted position and a button. The later parts depend on the data, so each has
 * its own condition. Two facts are worked out first and shared: whether the amounts are long,
 * which sets the text size of the rows, and whether a boosted order exists, which shows its part
 * and can bring back a hidden button. Amounts pass through `money` and quantities through
 * `quantity` before they are shown.
 */
import { View } from 'react-native';
import { roundAmount } from '@/core/money/decimal';
import { groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, Radius } from '@/design-system/theme/vocabulary';
import { BoostedPosition, type BoostedPositionProps } from './BoostedPosition';
import { HoldingRow } from './HoldingRow';
import { ChangeText } from './kit/ChangeText';
import { isGiven, isLong, money } from './kit/figures';
import { type StakedAsset, StakingStrip } from './StakingStrip';

/**
 * `symbol` is left out and declared again below as required. It is taken out of `card` when
 * rendering, so BoostedPosition gets it separately beside the spread.
 */
export interface PortfolioInfoCardProps extends Omit<BoostedPositionProps, 'symbol'> {
  title: string;
  symbol: string;
  assetBalance: number | string;
  /** Amounts can come with or without their currency. */
  assetCurrentValue: string | number;
  /**
   * The row with this price and the gain appears when either one is given and not 0, and then
   * shows both. A price of 0 with a change of 5 still shows the row.
   */
  averageBuyPrice: string | number;
  percentChange: number | string;
  ctaLabel: string;
  onCtaClick: (event?: unknown) => unknown;
  /**
   * The locked row needs this and `assetLockedAmount` together, and neither may be 0.
   */
  assetLockedQuantity?: number | string;
  assetLockedAmount?: string | number;
  /** Called when the user asks what is locked. */
  onInfoClick?: (event?: unknown) => unknown;
  /**
   * The strip is drawn only if this has a `title` or an `interestRateTitle`; an object with
   * neither counts as no strip.
   */
  stakedAssetDetails?: StakedAsset;
  /**
   * Called from the staking strip, so it has no effect while the strip is not shown.
   */
  onEarnStripClick?: (event?: unknown) => unknown;
  /** Only shows the button if there is a boosted order. */
  noCtaMode?: boolean;
  /**
   * Colours the card around the figures and the strip, not the locked row, which has its own card.
   */
  bgCardColor?: CardColour;
  bgRadius?: Radius;
  /** Store path: the user has a boosted order for the asset while there is a value at it. */
  bottomTailVisibleKey?: string;
  /**
   * The labels from here on are for accessibility and come in pairs: one for a caption and one for
   * its value.
   */
  titleAccessLabel?: string;
  ctaAccessLabel?: string;
  coinBalanceAccessLabel?: string;
  coinBalanceValueAccessLabel?: string;
  currentAccessLabel?: string;
  currentValueAccessLabel?: string;
  buyPriceAccessLabel?: string;
  buyPriceValueAccessLabel?: string;
  changeAccessLabel?: string;
  changeValueAccessLabel?: string;
  /**
   * The `locked` pair belongs to the quantity on the left of the locked row.
   */
  lockedAccessLabel?: string;
  lockedValueAccessLabel?: string;
  /**
   * The `lock` pair belongs to the amount on the right of the same row. Mixing the two up would
   * label the wrong figure.
   */
  lockAccessLabel?: string;
  lockValueAccessLabel?: string;
}

/**
 * Rules out only the number 0, since the comparison is strict: the text '0' is not equal to it.
 * That is why the locked quantity is also parsed and compared with 0 before its row is shown.
 */
const isSome = (value: unknown) => isGiven(value) && value !== 0;
/**
 * Numbers are rounded first and grouped after, as grouping yields the text to be shown. A text is
 * taken as already formatted and stays unchanged.
 */
const quantity = (value: string | number) =>
  typeof value === 'number' ? groupIndian(roundAmount(value, 10)) : value;

/** What the user holds of an asset, on its page. */
export const PortfolioInfoCard = widget<PortfolioInfoCardProps>(
  'PortfolioInfoCard',
  {
    required: [
      'title',
      'symbol',
      'assetBalance',
      'assetCurrentValue',
      'averageBuyPrice',
      'percentChange',
      'ctaLabel',
      'onCtaClick',
    ],
    fetched: {
      title: 'text',
      symbol: 'text',
      assetBalance: 'number',
      assetCurrentValue: 'text',
      averageBuyPrice: 'text',
      percentChange: 'number',
      ctaLabel: 'text',
      onCtaClick: 'function',
    },
    kinds: { averageBuyPrice: 'number', assetLockedAmount: 'number' },
  },
  ({ symbol, averageBuyPrice, percentChange, stakedAssetDetails: staked, ...card }) => {
    // Called on each render even without a path, because hooks must run in the same order every
    // time. Any truthy value counts as a boosted order; `false` is the fallback.
    const isBoosted = Boolean(useLive(card.bottomTailVisibleKey, false));
    // Used twice, and both must agree: the strip is drawn, and the card above it gives up its
    // bottom corners so that the two join.
    const hasStrip = Boolean(staked?.title || staked?.interestRateTitle);
    const { assetLockedQuantity: lockedQuantity, assetLockedAmount: lockedAmount } = card;
    // Measured in the form `money` gives them, since that is what has to fit. The locked amount is
    // measured even when its row ends up hidden.
    const amounts = [card.assetCurrentValue, averageBuyPrice, lockedAmount].map((value) => money(value));
    // One long amount is enough to make every row small, so that the figures keep one size across
    // the card.
    const isSmall = amounts.some((amount) => isLong(amount));
    return (
      <View style={{ gap: 16 }}>
        <Text variant="header4" weight={800} accessibilityLabel={card.titleAccessLabel}>
          {card.title}
        </Text>
        <Card color={card.bgCardColor ?? 'transparent'} radius={card.bgRadius ?? 'lg'}>
          <Card color="black01" hasBottomRadius={!hasStrip}>
            <HoldingRow
              isSmall={isSmall}
              testId="asset-balance"
              left={{
                caption: `${symbol} Balance`,
                value: quantity(card.assetBalance),
                captionLabel: card.coinBalanceAccessLabel,
                valueLabel: card.coinBalanceValueAccessLabel,
              }}
              right={{
                caption: 'Current Value',
                value: money(card.assetCurrentValue),
                captionLabel: card.currentAccessLabel,
                valueLabel: card.currentValueAccessLabel,
              }}
            />
            {(isSome(averageBuyPrice) || isSome(percentChange)) && (
              <>
                <Hr color="black02" />
                <HoldingRow
                  isSmall={isSmall}
                  testId="average-buy-price"
                  left={{
                    caption: 'Average Buy Price',
                    value: money(averageBuyPrice),
                    captionLabel: card.buyPriceAccessLabel,
                    valueLabel: card.buyPriceValueAccessLabel,
                  }}
                  right={{
                    caption: 'Gain/Loss',
                    value: (
                      <ChangeText
                        value={percentChange}
                        variant={isSmall ? 'value4' : 'value3'}
                        weight={800}
                        accessibilityLabel={card.changeValueAccessLabel}
                      />
                    ),
                    captionLabel: card.changeAccessLabel,
                  }}
                />
              </>
            )}
          </Card>
          {staked && hasStrip && <StakingStrip asset={staked} onClick={card.onEarnStripClick} />}
          {card.children}
        </Card>
        {isSome(lockedQuantity) && parseAmount(lockedQuantity) !== 0 && isSome(lockedAmount) && (
          <Card color="black01">
            <HoldingRow
              isSmall={isSmall}
              testId="locked"
              onInfoClick={card.onInfoClick}
              left={{
                caption: `${symbol} Locked`,
                value: quantity(lockedQuantity ?? ''),
                captionLabel: card.lockedAccessLabel,
                valueLabel: card.lockedValueAccessLabel,
              }}
              right={{
                caption: 'Locked',
                value: money(lockedAmount),
                captionLabel: card.lockAccessLabel,
                valueLabel: card.lockValueAccessLabel,
              }}
            />
          </Card>
        )}
        {isBoosted && <BoostedPosition {...card} symbol={symbol} />}
        {(isBoosted || !card.noCtaMode) && (
          <Button
            variant="tertiary"
            isButtonFluid
            title={card.ctaLabel}
            accessibilityLabel={card.ctaAccessLabel}
            onClick={card.onCtaClick}
          />
        )}
      </View>
    );
  },
);
