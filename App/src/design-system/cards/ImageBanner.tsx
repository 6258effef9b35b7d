import { useEffect, useState } from 'react';
import { Image as NativeImage, View } from 'react-native';
import { Image } from '@/design-system/basics/Image';
import { widget } from '@/design-system/frame/widget';
import type { ResizeMode } from '@/design-system/theme/vocabulary';

export interface ImageBannerProps {
  src: string;
  alt?: string;
  /** Width by height; without it the picture's own. */
  aspectRatio?: number;
  isFullHeight?: boolean;
  radius?: number;
  resizeMode?: ResizeMode;
  onClick?: (event?: unknown) => void;
}

/** The aspect ratio until the picture has loaded: most banners are about twice as wide as high. */
const USUAL = 2;

/** A picture that is as wide as its container, and as high as its aspect ratio requires. */
export const ImageBanner = widget<ImageBannerProps>(
  'ImageBanner',
  { anyOf: ['src'], fetched: { src: 'text', alt: 'text' } },
  ({ src, aspectRatio, isFullHeight, resizeMode = 'contain', ...props }) => {
    const [measured, setMeasured] = useState<{ src: string; ratio: number }>();
    useEffect(() => {
      if (aspectRatio) return;
      NativeImage.getSize(
        src,
        (width, height) => setMeasured({ src, ratio: width / height }),
        () => {},
      );
    }, [src, aspectRatio]);
    const own = measured?.src === src ? measured.ratio : USUAL;
    return (
      <View style={{ width: '100%', flex: isFullHeight ? 1 : undefined, justifyContent: 'center' }}>
        <Image
          src={src}
          alt={props.alt}
          isFullWidth
          aspectRatio={aspectRatio || own}
          radius={props.radius}
          resizeMode={resizeMode}
          onClick={props.onClick}
        />
      </View>
    );
  },
);
