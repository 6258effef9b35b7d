/*
 * Lays a film, a tint and the children over each other in a card, in this order, so that the
 * children stay on top. Without a film it is a plain `Card`.
 */
import { StyleSheet, View } from 'react-native';
import { Video } from '@/core/platform/Video';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { widget } from '@/design-system/frame/widget';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';

export interface VideoCardContainerProps
  extends Omit<
    CardProps,
    'hasGradient' | 'gradientColorObj' | 'gradientStart' | 'gradientEnd' | 'gradientLocations'
  > {
  videoLink?: string;
  /**
   * Sound is on by default, unlike on the pages of a `VerticalGesture`, which start muted.
   */
  muted?: boolean;
}

/** A card with an endlessly repeated film behind it. The colour of the card lies over the film, its picture below. */
export const VideoCardContainer = widget<VideoCardContainerProps>(
  'VideoCardContainer',
  {},
  ({ videoLink, muted = false, color, colorOpacity = 'FF', children, ...card }) => {
    const colours = useTheme().card;
    if (!videoLink)
      return (
        <Card color={color} colorOpacity={colorOpacity} {...card}>
          {children}
        </Card>
      );
    // The colour is withheld from the card itself in this case, since a background would lie
    // beneath the film. Without a colour there is no tint.
    const tint = color && colours[color];
    return (
      <Card {...card} isOverflowHidden>
        <Video address={videoLink} muted={muted} loop style={StyleSheet.absoluteFill} />
        {tint && <View style={[StyleSheet.absoluteFill, { backgroundColor: fade(tint, colorOpacity) }]} />}
        {children}
      </Card>
    );
  },
);
