import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { RealtimeTextComponent, type RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, PaddingKey, Size } from '@/design-system/theme/vocabulary';
import { Captioned } from './kit/Captioned';
import { StaticRange } from './StaticRange';

type Value = string | number;

/** Each value comes as a number that places the marker, and as a text to be shown. */
export interface AssetPerfCardProps {
  cardColor?: CardColour;
  cardPadding?: PaddingKey;
  /** The low end. */
  leftTitle?: string;
  leftTitleProps?: TextRecord;
  leftValue?: Value;
  leftValueStateKey?: string;
  leftValueFormatted?: Value;
  leftValueFormattedStateKey?: string;
  leftValueProps?: RealtimeTextProps;
  /** The high end. */
  rightTitle?: string;
  rightTitleProps?: TextRecord;
  rightValue?: Value;
  rightValueStateKey?: string;
  rightValueFormatted?: Value;
  rightValueFormattedStateKey?: string;
  rightValueProps?: RealtimeTextProps;
  /** The current value, which lies between the two. */
  cardFooterIconSrc?: string;
  cardFooterIconSize?: Size;
  cardFooterTitle?: string;
  cardFooterTitleProps?: TextRecord;
  cardFooterPrefix?: string;
  cardFooterValue?: Value;
  cardFooterValueStateKey?: string;
  cardFooterFormattedValue?: Value;
  cardFooterFormattedValueStateKey?: string;
  cardFooterValueProps?: RealtimeTextProps;
  /** Position of the marker in percent, used if it cannot be worked out from the values. */
  sliderPosition?: Value;
  sliderIconSrc?: string;
  sliderIconSize?: Size;
  sliderDuration?: number;
  backgroundImage?: string;
  staticRangeCardHeight?: Value;
}

/** Where the value of an asset stands between its lowest and its highest. */
export const AssetPerfCard = widget<AssetPerfCardProps>('AssetPerfCard', {}, (card) => (
  <Card color={card.cardColor ?? 'black01'} p={card.cardPadding ?? 'sm'} gap={16}>
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
      <Captioned caption={card.leftTitle} captionProps={{ ...caption, ...card.leftTitleProps }}>
        <Live
          value={card.leftValueFormatted}
          stateKey={card.leftValueFormattedStateKey}
          look={card.leftValueProps}
        />
      </Captioned>
      <Captioned
        caption={card.rightTitle}
        captionProps={{ ...caption, ...card.rightTitleProps }}
        align="flex-end"
      >
        <Live
          value={card.rightValueFormatted}
          stateKey={card.rightValueFormattedStateKey}
          look={card.rightValueProps}
        />
      </Captioned>
    </View>
    {!!card.backgroundImage && !!card.sliderIconSrc && (
      <StaticRange
        position={card.sliderPosition ?? 0}
        sliderDuration={card.sliderDuration ?? 400}
        iconSrc={card.sliderIconSrc}
        iconSize={card.sliderIconSize}
        backgroundImage={card.backgroundImage}
        staticRangeCardHeight={card.staticRangeCardHeight ?? 8}
        lowValue={card.leftValue}
        lowStateKey={card.leftValueStateKey}
        highValue={card.rightValue}
        highStateKey={card.rightValueStateKey}
        currentValue={card.cardFooterValue}
        currentStateKey={card.cardFooterValueStateKey}
      />
    )}
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
      {!!card.cardFooterIconSrc && <Icon src={card.cardFooterIconSrc} size={card.cardFooterIconSize} />}
      <Text {...caption} {...card.cardFooterTitleProps}>
        {card.cardFooterTitle ?? ''}
      </Text>
      <Live
        value={card.cardFooterFormattedValue}
        stateKey={card.cardFooterFormattedValueStateKey}
        look={{ prefix: card.cardFooterPrefix, ...card.cardFooterValueProps }}
      />
    </View>
  </Card>
));

const caption = { variant: 'title2', weight: 400, color: 'grey01_black04' } as const;

interface LiveProps {
  value?: Value;
  stateKey?: string;
  look?: RealtimeTextProps;
}

const Live = ({ value, stateKey, look }: LiveProps) =>
  (value !== undefined || !!stateKey) && (
    <RealtimeTextComponent value={value} stateKey={stateKey} {...look} />
  );
