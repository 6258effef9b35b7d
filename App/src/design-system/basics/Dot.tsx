import type { ViewStyle } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import type { Corners } from '@/design-system/theme/surfaceStyle';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { Card } from './Card';

type Length = number | string;

export interface DotProps extends Corners {
  isVisible?: boolean;
  color?: CardColour;
  position?: ViewStyle['position'];
  width?: Length;
  height?: Length;
  /** An empty text leaves that side open: with an empty `left`, the dot stands at the right. */
  top?: Length;
  right?: Length;
  bottom?: Length;
  left?: Length;
}

/** Marks a corner of its parent: something is new there, or set. */
export const Dot = widget<DotProps>('Dot', {}, ({ isVisible = false, position = 'absolute', ...props }) => {
  const { width = 6, height = 6, top = 0, right = 0, bottom = 0, left = 0, testId, ...look } = props;
  if (!isVisible) return null;
  const place = { width, height, top, right, bottom, left };
  const lengths = Object.entries(place).map(([side, length]) => [side, styleValue(String(length))]);
  return (
    <Card
      radius="xxl"
      color="blue01"
      {...look}
      testId={testId}
      style={{ position, ...Object.fromEntries(lengths) }}
    />
  );
});
