import type { ImageStyle, StyleProp } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { coinFiles } from '@/design-system/theme/icons';
import type { Coin, PaddingKey, Size, TextVariant } from '@/design-system/theme/vocabulary';
import { Card } from './Card';
import { iconSize } from './Icon';
import { Image } from './Image';
import { Initial } from './Initial';
import { Shimmer } from './Shimmer';

export interface CoinIconProps {
  /** The symbol of a coin whose logo the app knows, in lower case. */
  name?: Coin | (string & {});
  /** The address of a logo; wins over a name. */
  src?: string;
  /** Its first letter is drawn when there is no logo to draw. */
  alt?: string;
  size?: Size;
  isRounded?: boolean;
  addBorder?: boolean;
  /** Sets the logo on a white tile. */
  hasBackground?: boolean;
  defaultPadding?: PaddingKey;
  placeHolderTextVariant?: TextVariant;
  sameForLight?: boolean;
  /** Style of the logo itself. */
  style?: StyleProp<ImageStyle>;
}

/** The logo of a coin, else its first letter. */
export const CoinIcon = widget<CoinIconProps>(
  'CoinIcon',
  {
    kinds: { name: 'text', alt: 'text' },
    skeleton: ({ size }) => {
      const side = iconSize(size);
      return <Shimmer style={{ width: side, height: side, borderRadius: side / 2 }} />;
    },
  },
  ({ name, src, alt, size, isRounded = true, addBorder, ...props }) => {
    const side = iconSize(size);
    const file = own(coinFiles, name);
    const address = src || (file && `${calculatedENV('ASSET_URL')}/icons/coins/${file}.svg`);
    const initial = <Initial name={alt ?? name} size={side} variant={props.placeHolderTextVariant} />;
    const logo = address ? (
      <Image
        src={address}
        alt={alt}
        width={side}
        radius={isRounded ? side / 2 : 0}
        sameForLight={props.sameForLight}
        borderWidth={addBorder ? 1 : 0}
        borderColor="black08"
        placeholder={initial}
        style={props.style}
        testId={props.testId}
      />
    ) : (
      initial
    );
    if (!props.hasBackground) return logo;
    return (
      <Card color="white_white" p={props.defaultPadding ?? 'xxs'} radius="12b">
        {logo}
      </Card>
    );
  },
);
