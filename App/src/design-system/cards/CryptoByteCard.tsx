/*
 * Draws a fixed 160 by 220 card in layers: the picture fills it, a gradient lies over the picture,
 * and the title comes last at the lower edge. The gradient runs from fully clear to nearly opaque
 * in one dark colour, which helps the title stand out from a bright picture.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Gradient } from '@/design-system/basics/Gradient';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { ResizeMode, TextColour } from '@/design-system/theme/vocabulary';

export interface CryptoByteCardProps {
  title: string;
  titleColor?: TextColour;
  /**
   * Empty or missing leaves out the gradient too, and the title stands on the plain card colour.
   */
  backgroundImage?: string;
  imageResizeMode?: ResizeMode;
  /**
   * What a screen reader says instead of the title.
   */
  cryptoByteTitleAccessLabel?: string;
  /**
   * Also gives the card its button role.
   */
  onClick?: (event?: unknown) => unknown;
}

/** A card that opens a short lesson. It is dark in both themes, like its picture. */
export const CryptoByteCard = widget<CryptoByteCardProps>(
  'CryptoByteCard',
  { required: ['title'], fetched: { title: 'text' } },
  ({ title, titleColor = 'white', backgroundImage, imageResizeMode = 'cover', onClick, ...props }) => (
    <Card
      theme="dark"
      color="black19"
      width={160}
      height={220}
      p="3b"
      justifyContent="flex-end"
      isOverflowHidden
      role={onClick && 'button'}
      onClick={onClick}
      testId={props.testId}
    >
      {!!backgroundImage && (
        <>
          <Picture
            addresses={[backgroundImage]}
            resizeMode={imageResizeMode}
            style={StyleSheet.absoluteFill}
          />
          <Gradient colours={['#12131900', '#121319DD']} />
        </>
      )}
      <Text
        variant="label2"
        weight={700}
        color={titleColor}
        accessibilityLabel={props.cryptoByteTitleAccessLabel}
      >
        {title}
      </Text>
    </Card>
  ),
);
