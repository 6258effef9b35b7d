/*
 * Draws a pressable card with the sector's name on the upper line, and the number of stocks with
 * the percentage change on the lower one. The change and its state key go both to the glow behind
 * the text and to the figure, so the two follow one source. Groups of props for the inner parts
 * are spread after the card's own settings and so override them.
 */
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { cardSkeleton } from '@/design-system/basics/cardSkeleton';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Image, type ImageProps } from '@/design-system/basics/Image';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { Margins } from '@/design-system/theme/spacing';
import { ChangeText, type ChangeTextProps } from './kit/ChangeText';
import { isGiven } from './kit/figures';
import { LiveGlow } from './kit/Glow';

export interface SectorListCardProps extends Margins {
  sectorName?: string;
  /** "12 stocks" */
  stocksCountText?: string;
  sectorNameAccessLabel?: string;
  /**
   * Without a change the glow is left out, while the text for the change is still rendered and
   * receives the missing value.
   */
  percentChange?: number | string;
  /**
   * Handed to the glow and to the change text alike; passing it to one alone could let colour and
   * figure drift apart.
   */
  percentageStateKey?: string;
  onClick?: (event?: unknown) => unknown;
  /** Pictures in place of the glow that the app draws. */
  positiveGradient?: string;
  negativeGradient?: string;
  /**
   * Replaces the default circle from the asset host. Only null or undefined falls back to that
   * circle; an empty string is passed on as it is.
   */
  backgroundTopGradient?: string;
  cardTitleStyle?: TextRecord;
  stocksCountTextStyle?: TextRecord;
  iconProps?: IconProps;
  /**
   * Spread last on the card, so it can replace anything set before it: colour, padding, onClick,
   * and also the margins.
   */
  cardProps?: CardProps;
  /**
   * Spread after the shared value and state key. A value given here changes the figure in the text
   * but leaves the glow on percentChange.
   */
  realtimeTextProps?: ChangeTextProps;
  percentChangeGradientImageProps?: Partial<ImageProps>;
  backgroundTopGradientImageProps?: Partial<ImageProps>;
}

/** One sector of the market: how many stocks it has, and how it moves. */
export const SectorListCard = widget<SectorListCardProps>(
  'SectorListCard',
  { skeleton: cardSkeleton(100) },
  ({ sectorName = '', stocksCountText = '', percentChange, percentageStateKey, ...props }) => {
    // Only the margins are picked out for the outer card, because props also holds settings meant
    // for the inner texts and pictures.
    const { m, mx, my, mt, mr, mb, ml } = props;
    return (
      <Card
        color="black01"
        py="md"
        px="sm"
        gap={16}
        minHeight={110}
        justifyContent="space-between"
        isOverflowHidden
        role={props.onClick && 'button'}
        onClick={props.onClick}
        testId="SectorListCard"
        {...{ m, mx, my, mt, mr, mb, ml }}
        {...props.cardProps}
      >
        {isGiven(percentChange) && (
          <LiveGlow
            value={percentChange}
            stateKey={percentageStateKey}
            pictures={[props.positiveGradient, props.negativeGradient]}
            pictureProps={props.percentChangeGradientImageProps}
          />
        )}
        <View style={{ position: 'absolute', top: 0, left: 0 }}>
          <Image
            src={props.backgroundTopGradient ?? `${calculatedENV('ASSET_URL')}/assets/background_circle.png`}
            width={62}
            height={50}
            resizeMode="contain"
            sameForLight={false}
            {...props.backgroundTopGradientImageProps}
          />
        </View>
        <View style={line}>
          <Text
            variant="value4"
            weight={700}
            numberOfLines={2}
            flexShrink={1}
            accessibilityLabel={props.sectorNameAccessLabel}
            {...props.cardTitleStyle}
          >
            {sectorName}
          </Text>
          <Icon name="chevron_right_blue" size="sm" sameForLight {...props.iconProps} />
        </View>
        <View style={line}>
          <Text
            variant="tag"
            weight={700}
            color="grey11"
            numberOfLines={1}
            flexShrink={1}
            {...props.stocksCountTextStyle}
          >
            {stocksCountText}
          </Text>
          <ChangeText value={percentChange} stateKey={percentageStateKey} {...props.realtimeTextProps} />
        </View>
      </Card>
    );
  },
);

/**
 * Shared by both lines of the card. It stands below the component but is read only when the card
 * renders, after the module has been evaluated.
 */
const line = { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 } as const;
