import { View } from 'react-native';
import { Gradient } from '@/design-system/basics/Gradient';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';

/** A card's right edge glows in the colour of its gain or loss. Lies behind what follows it in its parent. */
export function Glow({ isUp }: { isUp: boolean }) {
  const { card } = useTheme();
  const colour = isUp ? card.market_up : card.market_down;
  return (
    <View style={{ position: 'absolute', top: 0, right: 0, bottom: 0, width: '60%' }}>
      <Gradient colours={[fade(colour, 0), fade(colour, 45)]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
    </View>
  );
}
