import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text, type TextProps } from '@/design-system/basics/Text';

export interface CaptionedProps {
  caption?: string;
  captionProps?: TextProps;
  /** At the right edge of a card everything ends at that edge. */
  isRight?: boolean;
  /** The figure; without one the caption stands alone. */
  children?: ReactNode;
}

/** A figure under its caption. */
export const Captioned = ({ caption, captionProps, isRight, children }: CaptionedProps) => (
  <View style={{ alignItems: isRight ? 'flex-end' : 'flex-start' }}>
    {!!caption && (
      <Text variant="label2" color="grey01_black04" weight={700} numberOfLines={1} {...captionProps}>
        {caption}
      </Text>
    )}
    {children}
  </View>
);
