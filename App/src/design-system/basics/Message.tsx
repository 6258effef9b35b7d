import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from './Text';

interface MessageProps {
  picture: ReactNode;
  title: string;
  words: string;
  /** Makes the title the heading of the page. Set it where there is no other. */
  isHeading?: boolean;
  /** Buttons below the text. */
  children?: ReactNode;
}

/** A message in the middle of a page or a sheet: a picture, a title, a text and buttons. */
export const Message = ({ picture, title, words, isHeading, children }: MessageProps) => (
  <View style={{ alignItems: 'center', gap: 16 }}>
    {picture}
    <Text variant="header3" weight={800} textAlign="center" renderAs={isHeading ? 'h1' : undefined}>
      {title}
    </Text>
    <Text variant="body" color="grey01_black04" textAlign="center">
      {words}
    </Text>
    {children}
  </View>
);
