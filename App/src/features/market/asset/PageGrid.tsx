import { View } from 'react-native';
import { BackgroundGrid } from '@/design-system/basics/BackgroundGrid';

/** Vertical lines behind the price and its chart. */
export const PageGrid = () => (
  <View style={{ position: 'absolute', top: -100, left: -16, right: -16, pointerEvents: 'none' }}>
    <BackgroundGrid color="black03" opacity="50b" onlyVertical isFluid>
      <View style={{ height: 832 }} />
    </BackgroundGrid>
  </View>
);
