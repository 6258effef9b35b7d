import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { iconFiles } from '@/design-system/theme/icons';
import { iconSizes } from '@/design-system/theme/sizes';
import { useTheme } from '@/design-system/theme/useTheme';
import type { IconName, Size } from '@/design-system/theme/vocabulary';
import { Glyph, isDrawn } from './Glyph';
import { Initial } from './Initial';
import { Picture, variants } from './Picture';
import { Shimmer } from './Shimmer';
import { Touchable } from './Touchable';

export interface IconProps {
  /** One of the app's icons, or any other picture in their folder. */
  name?: IconName | (string & {});
  /** The full address of a picture; wins over a name. */
  src?: string;
  size?: Size;
  /** The icon has no variant for the light theme. */
  sameForLight?: boolean;
  /** Its first letter is drawn when there is no picture to draw. */
  label?: string;
  onClick?: (event?: unknown) => void;
  /** A colour value in place of the picture's own colours. */
  tint?: string;
  /** Widens the area that takes a press. */
  isPadding?: boolean;
  backgroundColor?: string;
  radius?: number;
  padding?: number;
  shimmerWidth?: number;
  shimmerHeight?: number;
  shimmerBorderRadius?: number;
}

export const iconSize = (size: Size = 'sm') => own(iconSizes, size) ?? iconSizes.sm;

/** The name of an icon without its colour, for screen readers: "close" for "close_black_04". */
export const spokenName = (name: string) =>
  name
    .replace(/(_(white|black|gr[ae]y|blue|(lime_)?green|neon|purple|red|orange|pink|yellow)(_?\d+)?)+$/, '')
    .replaceAll('_', ' ');

const iconAddress = (name: string) =>
  `${calculatedENV('ASSET_URL')}/icons/general/png/${own(iconFiles, name) ?? name}.png`;

/** An icon by its name or its address, centred in the place that it gets. */
export const Icon = widget<IconProps>(
  'Icon',
  {
    anyOf: ['name', 'src', 'label'],
    skeleton: ({ size, shimmerWidth, shimmerHeight, shimmerBorderRadius = 50 }) => (
      <Shimmer
        style={{
          width: shimmerWidth ?? iconSize(size),
          height: shimmerHeight ?? iconSize(size),
          borderRadius: shimmerBorderRadius,
        }}
      />
    ),
  },
  ({ name, src, sameForLight, label, onClick, backgroundColor, radius, padding, ...props }) => {
    const { theme } = useTheme();
    const side = iconSize(props.size);
    const address = src || (name && iconAddress(name));
    const drawn = !src && isDrawn(name) ? name : undefined;
    const icon = (
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor,
          borderRadius: radius,
          padding,
        }}
      >
        <Picture
          addresses={address ? variants(address, theme === 'light' && !sameForLight) : []}
          placeholder={
            drawn ? (
              <Glyph name={drawn} size={side} sameForLight={sameForLight} tint={props.tint} />
            ) : (
              <Initial name={label} size={side} />
            )
          }
          isPlaceholderEarly={drawn !== undefined}
          tint={props.tint}
          resizeMode="contain"
          style={{ width: side, height: side, borderRadius: radius }}
        />
      </View>
    );
    if (!onClick) return icon;
    const words = label ?? (name && spokenName(name));
    return (
      <Touchable
        onClick={onClick}
        isPadding={props.isPadding}
        accessibilityLabel={props.accessibilityLabel ?? words}
      >
        {icon}
      </Touchable>
    );
  },
);
