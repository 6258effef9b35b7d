import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text, type TextRecord } from '@/design-system/basics/Text';

export interface CaptionedProps {
  caption?: string;
  captionProps?: TextRecord;
  /** An icon behind the caption. */
  icon?: ReactNode;
  /** Use "flex-end" at the right edge of a card. */
  align?: 'flex-start' | 'center' | 'flex-end';
  /** The figure; without one the caption stands alone. */
  children?: ReactNode;
}

/** A figure under its caption. */
export const Captioned = ({
  caption,
  captionProps,
  icon,
  align = 'flex-start',
  children,
}: CaptionedProps) => {
  const words = !!caption && (
    <Text
      variant="label2"
      color="grey01_black04"
      weight={700}
      numberOfLines={1}
      flexShrink={1}
      {...captionProps}
    >
      {caption}
    </Text>
  );
  return (
    <View style={{ alignItems: align }}>
      {icon ? (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
          {words}
          {icon}
        </View>
      ) : (
        words
      )}
      {children}
    </View>
  );
};
