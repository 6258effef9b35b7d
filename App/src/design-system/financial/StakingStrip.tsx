/*
 * Draws a row with an optional icon at each end and text between them that takes up the free
 * width. The asset's title decides the form of the text: with one there are two lines, without one
 * a single line about the interest rate. The strip takes the role of a button only if it has a
 * handler.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import type { Size, TextColour } from '@/design-system/theme/vocabulary';

/** What the holding earns, or could earn. */
export interface StakedAsset {
  /**
   * An empty title counts as none and leads to the line about interest.
   */
  title?: string;
  titleColor?: TextColour;
  /**
   * Read only together with a title; the interest fields are then ignored.
   */
  subTitle?: string;
  subTitleColor?: TextColour;
  /** Without a title, these two make up the only line. */
  interestRateTitle?: string;
  interestRateTitleColor?: TextColour;
  /**
   * Follows interestRateTitle with no space added, so the title must end in one: "Earn " and "5%"
   * give "Earn 5% interest". A rate of 0 is still shown, as only null and undefined become empty
   * text.
   */
  interestRate?: string | number;
  interestRateColor?: TextColour;
  leftIconSrc?: string;
  leftIconSameLight?: boolean;
  rightIconSrc?: string;
  rightIconSameLight?: boolean;
  iconSize?: Size;
}

interface StakingStripProps {
  asset: StakedAsset;
  onClick?: (event?: unknown) => unknown;
}

const look = { variant: 'label2', weight: 700 } as const;

/** A strip below a holding that shows what it earns or could earn. */
export const StakingStrip = ({ asset, onClick }: StakingStripProps) => (
  <Card
    color="black11"
    hasTopRadius={false}
    px="sm"
    py="xsm"
    gap={8}
    flexDirection="row"
    alignItems="center"
    role={onClick && 'button'}
    onClick={onClick}
  >
    {!!asset.leftIconSrc && (
      <Icon src={asset.leftIconSrc} size={asset.iconSize} sameForLight={asset.leftIconSameLight} />
    )}
    <View style={{ flex: 1 }}>
      {asset.title ? (
        <>
          <Text {...look} color={asset.titleColor}>
            {asset.title}
          </Text>
          <Text {...look} color={asset.subTitleColor}>
            {asset.subTitle ?? ''}
          </Text>
        </>
      ) : (
        <Text {...look} color={asset.interestRateTitleColor}>
          {asset.interestRateTitle}
          <Text {...look} color={asset.interestRateColor}>
            {asset.interestRate ?? ''}
          </Text>
          {' interest'}
        </Text>
      )}
    </View>
    {!!asset.rightIconSrc && (
      <Icon src={asset.rightIconSrc} size={asset.iconSize} sameForLight={asset.rightIconSameLight} />
    )}
  </Card>
);
