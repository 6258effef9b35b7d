import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, ResizeMode } from '@/design-system/theme/vocabulary';
import { Picture, variants } from './Picture';
import { Shimmer } from './Shimmer';
import { Touchable } from './Touchable';

export interface ImageProps {
  src: string;
  /** What the picture shows, for those who cannot see it. */
  alt?: string;
  width?: number | string;
  height?: number | string;
  aspectRatio?: number;
  radius?: number;
  resizeMode?: ResizeMode;
  isFullWidth?: boolean;
  borderWidth?: number;
  borderColor?: CardColour;
  /** Pictures have no variant for the light theme unless this is false. */
  sameForLight?: boolean;
  /** Drawn when the picture cannot be loaded; without it the place stays empty. */
  placeholder?: ReactNode;
  shimmerHeight?: number;
  onClick?: (event?: unknown) => void;
  hitSlop?: number;
  isPadding?: boolean;
  /** Wins over every other property. */
  style?: StyleProp<ImageStyle>;
}

/** The place of a picture, the same before and after it arrives. Without a height or a ratio it is a square. */
function placeOf(props: Partial<ImageProps>): ImageStyle {
  const width = styleValue(props.width) ?? 100;
  const height = styleValue(props.height) ?? (props.isFullWidth && !props.aspectRatio ? width : undefined);
  return {
    width: props.isFullWidth ? '100%' : width,
    height,
    aspectRatio: height === undefined ? props.aspectRatio || 1 : undefined,
    borderRadius: props.radius,
  };
}

/** A picture from the network, PNG or SVG. */
export const Image = widget<ImageProps>(
  'Image',
  {
    required: ['src'],
    skeleton: ({ shimmerHeight, ...props }) => (
      <Shimmer style={placeOf({ ...props, height: shimmerHeight ?? props.height })} />
    ),
  },
  ({ src, sameForLight = true, onClick, onError, ...props }) => {
    const { card, theme } = useTheme();
    const { alt, accessibilityLabel = alt, borderWidth, borderColor } = props;
    const border = borderColor && { borderWidth, borderColor: card[borderColor] };
    const picture = (
      <Picture
        addresses={variants(src, theme === 'light' && !sameForLight)}
        placeholder={props.placeholder}
        onFailure={() => onError?.({ message: `picture not loaded: ${src}` })}
        label={accessibilityLabel}
        resizeMode={props.resizeMode}
        style={[placeOf(props), border, props.style]}
        testId={props.testId}
      />
    );
    if (!onClick) return picture;
    return (
      <Touchable
        onClick={onClick}
        hitSlop={props.hitSlop}
        isPadding={props.isPadding}
        accessibilityLabel={accessibilityLabel}
      >
        {picture}
      </Touchable>
    );
  },
);
