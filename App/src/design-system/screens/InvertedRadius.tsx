import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { Drawing } from '@/design-system/basics/Drawing';
import { useTheme } from '@/design-system/theme/useTheme';

/**
 * The part of a square outside a quarter circle. Each corner has its own path, because a mirrored one would darken a
 * shade below it in Chromium.
 */
const Corner = ({ path, colour }: { path: string; colour: string }) => (
  <Drawing width={32} height={32} viewBox="0 0 32 32">
    <Path d={path} fill={colour} />
  </Drawing>
);

/**
 * Makes the lower corners of an area look round by covering them with the colour below the area. For areas that cannot
 * be clipped.
 */
export function InvertedRadius({ myStyle, barColor }: { myStyle?: StyleProp<ViewStyle>; barColor?: string }) {
  const { screen } = useTheme();
  const colour = barColor ?? screen.black01;
  return (
    <View style={[styles.row, myStyle ?? styles.atBottom]}>
      <Corner path="M0 0A32 32 0 0 0 32 32H0Z" colour={colour} />
      <Corner path="M32 0A32 32 0 0 1 0 32H32Z" colour={colour} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', pointerEvents: 'none' },
  atBottom: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 3 },
});
