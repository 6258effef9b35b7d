/*
 * Draws a card with a title, a row of pills, labelled prices, an optional range band and an
 * optional footer. The card remembers only which pill is chosen; the prices and the marker's
 * position come in as properties. A press on a pill reports its index, and whoever uses the card
 * has to answer with new `coinData`, since nothing here selects prices by pill.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import type {
  CardColour,
  IconName,
  IconPosition,
  MarginKey,
  PaddingKey,
  Size,
  TextColour,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';
import { clampPercent } from './kit/range';
import { SideBySide } from './kit/SideBySide';
import { StaticRange } from './StaticRange';

/**
 * The properties without a question mark are named again in `required` and in `fetched` below, so
 * a new mandatory property has to be entered in all three places.
 */
export interface AssetExpCardProps {
  cardColor: CardColour;
  cardPadding?: PaddingKey;
  /**
   * Always drawn, while the icon beside it is optional.
   */
  cardTitle: string;
  cardTitleColor: TextColour;
  cardTitleVariant?: TextVariant;
  cardTitleWeight?: Weight;
  titleIcon?: IconName;
  titleIconSrc?: string;
  titleIconSize?: Size;
  titleIconPosition?: IconPosition;
  titleIconSpacing?: MarginKey;
  isHeaderIconSameForLight?: boolean;
  onTitleIconClick?: (event?: unknown) => unknown;
  /** Labels of the pills, one of which is chosen. */
  pillData: readonly string[];
  /**
   * Gets the position of the pressed pill in `pillData`, counted from 0. It is not called for the
   * pill that is chosen at the start.
   */
  onPillClick: (index: number) => unknown;
  /** Texts that are ready to be shown. */
  coinData: readonly { label: string; price: string }[];
  /**
   * The label settings apply to all entries of `coinData` alike. The first entry is aligned to the
   * left and every later one to the right, so the row suits a pair best.
   */
  labelTextVariant?: TextVariant;
  labelTextWeight?: Weight;
  labelTextColor?: TextColour;
  /**
   * Counterpart of the label settings for the price under each label. The price is printed as it
   * comes, so its currency and separators must already be in the text.
   */
  priceTextVariant?: TextVariant;
  priceTextWeight?: Weight;
  priceTextColor?: TextColour;
  /** Address of the picture of the band. Without it, the range is not drawn. */
  backgroundImage?: string;
  /**
   * Mandatory even for a card without a band, though it has an effect only when the band is drawn.
   */
  staticRangeCardHeight: number | string;
  /** Position of the marker, in percent. */
  position?: number | string;
  /**
   * Address of the marker on the band. The band needs this as well as `backgroundImage`; if either
   * is missing or empty, the whole range is left out.
   */
  iconSrc?: string;
  /**
   * Falls back to "xs".
   */
  staticRangeIconSize?: Size;
  isRangeIconSameForLight?: boolean;
  sliderDuration?: number;
  /**
   * Switches the footer on. A `footerText` alone does not show it.
   */
  isFooterText?: boolean;
  footerText?: string;
  footerTextColor?: TextColour;
  footerIcon?: IconName;
  footerIconSrc?: string;
  footerIconSize?: Size;
  isFooterIconSameForLight?: boolean;
  onFooterTextClick?: (event?: unknown) => unknown;
}

/** Prices of an asset over a time that the user chooses. */
export const AssetExpCard = widget<AssetExpCardProps>(
  'AssetExpCard',
  {
    required: [
      'cardColor',
      'cardTitle',
      'cardTitleColor',
      'pillData',
      'onPillClick',
      'coinData',
      'staticRangeCardHeight',
    ],
    fetched: {
      cardColor: 'text',
      cardTitle: 'text',
      cardTitleColor: 'text',
      pillData: 'object',
      onPillClick: 'function',
      coinData: 'object',
      staticRangeCardHeight: 'text',
    },
  },
  ({ coinData, ...card }) => {
    // Starts with the first pill, so the first `coinData` should belong to `pillData[0]`. The
    // choice lives in the card and cannot be set from outside; with three pills, a press on the
    // last one makes it 2.
    const [chosen, choose] = useState(0);
    return (
      <Card color={card.cardColor} p={card.cardPadding} gap={16}>
        <SideBySide alignItems="center">
          <View style={{ alignItems: 'flex-start' }}>
            <IconWithText
              text={card.cardTitle}
              textVariant={card.cardTitleVariant}
              textWeight={card.cardTitleWeight}
              textColor={card.cardTitleColor}
              icon={card.titleIcon}
              iconSrc={card.titleIconSrc}
              iconSize={card.titleIconSize}
              iconPosition={card.titleIconPosition}
              iconSameForLight={card.isHeaderIconSameForLight}
              spacingBetween={card.titleIconSpacing}
              alignItems="center"
              justifyContent="center"
              onClick={card.onTitleIconClick}
            />
          </View>
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 4 }}>
            {inOrder(card.pillData, (label, i) => (
              <Pills
                label={label}
                size="sm"
                borderRadius="10b"
                variant={i === chosen ? 'primary' : 'ghost'}
                isActive={i === chosen}
                onClick={() => {
                  // The mark is moved before the caller's code runs, so it does not wait for new
                  // prices and stays moved even if the handler throws. The handler's result is
                  // passed on to `Pills`.
                  choose(i);
                  return card.onPillClick(i);
                }}
              />
            ))}
          </View>
        </SideBySide>
        <SideBySide>
          {inOrder(coinData, ({ label, price }, i) => (
            <View style={{ alignItems: i ? 'flex-end' : 'flex-start' }}>
              <Text variant={card.labelTextVariant} weight={card.labelTextWeight} color={card.labelTextColor}>
                {label}
              </Text>
              <Text variant={card.priceTextVariant} weight={card.priceTextWeight} color={card.priceTextColor}>
                {price}
              </Text>
            </View>
          ))}
        </SideBySide>
        {!!card.backgroundImage && !!card.iconSrc && (
          <StaticRange
            position={clampPercent(card.position)}
            backgroundImage={card.backgroundImage}
            staticRangeCardHeight={card.staticRangeCardHeight}
            iconSrc={card.iconSrc}
            iconSize={card.staticRangeIconSize ?? 'xs'}
            isIconSameForLight={card.isRangeIconSameForLight}
            sliderDuration={card.sliderDuration}
          />
        )}
        {card.isFooterText && (
          <IconWithText
            text={card.footerText}
            textVariant="tag"
            textWeight={800}
            textColor={card.footerTextColor}
            icon={card.footerIcon}
            iconSrc={card.footerIconSrc}
            iconSize={card.footerIconSize}
            iconPosition="left"
            iconSameForLight={card.isFooterIconSameForLight}
            spacingBetween="1b"
            alignItems="center"
            onClick={card.onFooterTextClick}
          />
        )}
      </Card>
    );
  },
);
