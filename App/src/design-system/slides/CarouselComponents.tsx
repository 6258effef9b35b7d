/*
 * Joins a carousel and a card of texts through one index. The carousel reports its visible slide,
 * the state here keeps the number, and the text card gets it as `currentIndex`. Labels belong to
 * slides by their position, so both must be in the same order.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { TextCard } from '@/design-system/cards/TextCard';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import type { CarouselVariant } from '@/design-system/theme/vocabulary';
import { Carousel } from './Carousel';

export interface CarouselComponentsProps {
  variant?: CarouselVariant;
  /**
   * No interval is passed along, so the carousel uses its own default.
   */
  autoPlay?: boolean;
  /** Texts for the slides, shown below them. */
  labels?: readonly string[];
}

/** Slides, with the text for the visible one below. */
export const CarouselComponents = widget<CarouselComponentsProps>(
  'CarouselComponents',
  { required: ['children'] },
  ({ children, variant, autoPlay, labels = [] }) => {
    // Starts at 0 like the carousel's own state, so the report that comes on mounting changes
    // nothing.
    const [current, setCurrent] = useState(0);
    return (
      <View>
        <Carousel variant={variant} autoPlay={autoPlay} getCurrentIndex={setCurrent}>
          {children}
        </Carousel>
        <TextCard currentIndex={current}>
          {inOrder(labels, (label) => (
            <Text color="black01">{label}</Text>
          ))}
        </TextCard>
      </View>
    );
  },
);
