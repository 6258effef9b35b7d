/*
 * Lays out a card in three layers: a row of two captioned figures, a ratio line, and a row of two
 * labels. Nothing is computed here: texts are shown as they come, with an empty string for a
 * missing one, and the ratio goes on to RatioLine, which parses, limits and animates it. Each text
 * has a props record that is spread after the card's own look, so a caller can restyle one text
 * without touching the others.
 */
import { View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { Captioned } from './kit/Captioned';
import { RatioLine, type RatioLineProps } from './RatioLine';

export interface OpenInterestCardProps {
  topLeftTitle?: string;
  topLeftTitleProps?: TextRecord;
  topLeftSubTitle?: string;
  topLeftSubTitleProps?: TextRecord;
  topRightTitle?: string;
  topRightTitleProps?: TextRecord;
  topRightSubTitle?: string;
  topRightSubTitleProps?: TextRecord;
  bottomLeftTitle?: string;
  bottomLeftTitleProps?: TextRecord;
  bottomRightTitle?: string;
  bottomRightTitleProps?: TextRecord;
  /** 0 to 1. */
  ratioValue?: number | string;
  /**
   * Spread after `pointerValue`, so a `pointerValue` in here wins over `ratioValue`.
   */
  lineAnimationProps?: RatioLineProps;
  /**
   * Spread last on the card, so its padding or border colour replaces the default one.
   */
  containerProps?: CardProps;
}

/** How many contracts are open on either side. */
export const OpenInterestCard = widget<OpenInterestCardProps>('OpenInterestCard', {}, (card) => (
  <Card p="sm" borderColor="black02" {...card.containerProps}>
    <View style={ends}>
      <Captioned caption={card.topLeftTitle} captionProps={card.topLeftTitleProps}>
        <Text {...value} {...card.topLeftSubTitleProps}>
          {card.topLeftSubTitle ?? ''}
        </Text>
      </Captioned>
      <Captioned caption={card.topRightTitle} captionProps={card.topRightTitleProps} align="flex-end">
        <Text {...value} {...card.topRightSubTitleProps}>
          {card.topRightSubTitle ?? ''}
        </Text>
      </Captioned>
    </View>
    <RatioLine pointerValue={card.ratioValue} {...card.lineAnimationProps} />
    <View style={ends}>
      <Text variant="label2" weight={700} color="grey01_black04" {...card.bottomLeftTitleProps}>
        {card.bottomLeftTitle ?? ''}
      </Text>
      <Text variant="label2" weight={700} textAlign="right" {...card.bottomRightTitleProps}>
        {card.bottomRightTitle ?? ''}
      </Text>
    </View>
  </Card>
));

/**
 * Shared by both upper figures. It can stand below the component because the render function reads
 * it only once the module has loaded.
 */
const value = { variant: 'value4', weight: 700 } as const;
const ends = { flexDirection: 'row', justifyContent: 'space-between', gap: 12 } as const;
