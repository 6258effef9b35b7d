import { type ImageContentFit, type ImageStyle, Image as RemoteImage } from 'expo-image';
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Image as TiledImage, View } from 'react-native';
import { watchNetwork } from '@/core/platform/network';
import { own } from '@/core/records';
import type { ResizeMode } from '@/design-system/theme/vocabulary';

const fits: Record<ResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
};

const ENDING = /(?=\.(?:jpe?g|png|webp|avif|gif|svg)$)/;

/** The addresses to try for a picture. If it may have a light variant, such as "tick_light.png", that comes first. */
export const variants = (address: string, hasLight: boolean) =>
  hasLight ? [address.replace(ENDING, '_light'), address] : [address];

export interface PictureProps {
  /** In order of preference; the first one that can be loaded is drawn. */
  addresses: readonly (string | undefined)[];
  /** Drawn when none of them can be loaded. */
  placeholder?: ReactNode;
  /** Also draws the placeholder while the picture loads. */
  isPlaceholderEarly?: boolean;
  /** A colour in which the whole picture is drawn. */
  tint?: string;
  onFailure?: () => void;
  /** What the picture shows. Without a label, screen readers skip it as decoration. */
  label?: string;
  resizeMode?: ResizeMode;
  /** Gives the picture its size, so that nothing jumps when it arrives. */
  style: StyleProp<ImageStyle>;
  testId?: string;
}

/** A picture from the network, PNG or SVG. */
export function Picture({
  addresses,
  placeholder,
  isPlaceholderEarly,
  tint,
  onFailure,
  label = '',
  resizeMode,
  style,
  testId,
}: PictureProps) {
  // a list of addresses instead of a flag: in a reused row, the next picture must still be tried
  const [failed, setFailed] = useState<readonly string[]>([]);
  const [arrived, setArrived] = useState<string>();
  useEffect(() => {
    if (!failed.length) return undefined;
    let wasOffline = false;
    return watchNetwork((isConnected) => {
      // without a network nothing could load, so all addresses are tried again
      if (isConnected && wasOffline) setFailed([]);
      wasOffline = !isConnected;
    });
  }, [failed]);
  const isLeft = (address: string | undefined) => address && !failed.includes(address);
  const address = addresses.find(isLeft);
  if (!address) return placeholder ?? <View style={style} />;
  const fail = () => {
    setFailed([...failed, address]);
    if (!addresses.some((other) => other !== address && isLeft(other))) onFailure?.();
  };
  const reading = { accessible: label !== '', accessibilityLabel: label };
  // expo-image cannot repeat a picture
  if (resizeMode === 'repeat')
    return (
      <TiledImage
        {...reading}
        source={{ uri: address }}
        resizeMode="repeat"
        onError={fail}
        style={style}
        testID={testId}
      />
    );
  const picture = (
    <RemoteImage
      key={address}
      {...reading}
      source={address}
      contentFit={own(fits, resizeMode)}
      priority="low"
      tintColor={tint}
      onLoad={isPlaceholderEarly ? () => setArrived(address) : undefined}
      onError={fail}
      style={style}
      testID={testId}
    />
  );
  if (!isPlaceholderEarly) return picture;
  return (
    <View>
      {arrived !== address && <View style={StyleSheet.absoluteFill}>{placeholder}</View>}
      {picture}
    </View>
  );
}
