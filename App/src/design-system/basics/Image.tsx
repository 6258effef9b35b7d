import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, ResizeMode } from '@/design-system/theme/vocabulary';
import { FullWidth } from './FullWidth';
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

interface PlaceProps extends Partial<ImageProps> {
  draw: (place: ImageStyle) => ReactNode;
}

/** Draws a picture in its place, the same before and after it arrives. Without a height or a ratio it is a square. */
function Place({ isFullWidth, aspectRatio, radius, draw, ...props }: PlaceProps) {
  const width = styleValue(props.width) ?? 100;
  const height = styleValue(props.height) ?? (isFullWidth && !aspectRatio ? width : undefined);
  const shape = { aspectRatio: height === undefined ? aspectRatio || 1 : undefined, borderRadius: radius };
  if (!isFullWidth) return draw({ ...shape, width, height });
  // the height has to follow from a width that is final: phones apply a ratio before they limit the width
  return (
    <FullWidth height={height}>
      {draw({ ...shape, width: '100%', height: height === undefined ? undefined : '100%' })}
    </FullWidth>
  );
}

/** An SVG is always seen whole, because logos come in all shapes. */
const isVector = (address: string) => /\.svg\s*([?#]|$)/.test(address);

/** A picture from the network, PNG or SVG. */
export const Image = widget<ImageProps>(
  'Image',
  {
    required: ['src'],
    skeleton: ({ shimmerHeight, ...props }) => (
      <Place {...props} height={shimmerHeight ?? props.height} draw={(place) => <Shimmer style={place} />} />
    ),
  },
  ({ src, sameForLight = true, onClick, onError, ...props }) => {
    const { card, theme } = useTheme();
    const { alt, accessibilityLabel = alt, borderWidth, borderColor } = props;
    const border = borderColor && { borderWidth, borderColor: card[borderColor] };
    const picture = (
      <Place
        {...props}
        draw={(place) => (
          <Picture
            addresses={variants(src, theme === 'light' && !sameForLight)}
            placeholder={props.placeholder}
            onFailure={() => onError?.({ message: `picture not loaded: ${src}` })}
            label={accessibilityLabel}
            resizeMode={isVector(src) ? 'contain' : props.resizeMode}
            style={[place, border, props.style]}
            testId={props.testId}
          />
        )}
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
