import { widget } from '@/design-system/frame/widget';
import type { TextColour, TextVariant, Weight } from '@/design-system/theme/vocabulary';
import { Card, type CardProps } from './Card';
import { Text } from './Text';
import { Ticker, type TickerProps } from './Ticker';

export interface AnimatedTextProps
  extends Pick<TickerProps, 'delay' | 'transitionDuration'>,
    Pick<CardProps, 'width' | 'flexWrap' | 'justifyContent' | 'alignItems'> {
  textList?: readonly string[];
  /** False shows the first text alone. */
  isTextAnimation?: boolean;
  textHeight?: number;
  textVariant?: TextVariant;
  textColor?: TextColour;
  weight?: Weight;
  numberOfLines?: number;
  /** Properties of the card behind each text. */
  cardProps?: CardProps;
}

/** Shows several texts one after another in the same place. */
export const AnimatedText = widget<AnimatedTextProps>(
  'AnimatedText',
  { fetched: { textList: 'object' } },
  ({ textList = [], isTextAnimation = true, textHeight = 80, textVariant = 'value2', ...props }) => (
    <Ticker
      height={textHeight}
      delay={props.delay}
      transitionDuration={props.transitionDuration}
      entries={textList.slice(0, isTextAnimation ? undefined : 1).map((text, i) => (
        <Card
          // biome-ignore lint/suspicious/noArrayIndexKey: the same text may come twice
          key={i}
          flexDirection="row"
          flexWrap={props.flexWrap}
          justifyContent={props.justifyContent ?? 'flex-start'}
          alignItems={props.alignItems ?? 'center'}
          height={textHeight}
          radius="zero"
          {...props.cardProps}
          width={props.width}
        >
          <Text
            variant={textVariant}
            weight={props.weight ?? 800}
            color={props.textColor ?? 'white_white'}
            numberOfLines={props.numberOfLines}
            flexShrink={1}
          >
            {text}
          </Text>
        </Card>
      ))}
    />
  ),
);
