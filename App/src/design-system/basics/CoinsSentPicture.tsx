/*
 * Draws a fixed picture on a field of 200 by 200, with its colours taken from the tokens of the
 * theme. Later shapes cover earlier ones: the large disc lies at the back, then come the mascot
 * and three strokes, and the coin is on top.
 */
import { Circle, G, Path } from 'react-native-svg';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import { Drawing } from './Drawing';
import { MascotFigure } from './Mascot';

/** The picture for coins that were sent: the mascot, and a coin that flies away. */
export const CoinsSentPicture = widget('CoinsSentPicture', {}, () => {
  const { tokens } = useTheme();
  const ink = tokens['typography01.01'];
  // The coin's two circles and its rhombus share the centre 150, 52, so all three must move
  // together.
  return (
    <Drawing width={200} height={200} viewBox="0 0 200 200">
      <Circle cx={100} cy={100} r={96} fill={tokens['brand05.20']} />
      <G x={28} y={82}>
        <MascotFigure fill={tokens['brand03.01']} ink={ink} />
      </G>
      <G stroke={tokens['brand02.01']} strokeWidth={4} strokeLinecap="round" fill="none">
        <Path d="M112 88c6-6 10-9 17-14" />
        <Path d="M124 106c7-7 12-11 20-17" />
        <Path d="M100 66c4-4 7-6 12-9" />
      </G>
      <Circle cx={150} cy={52} r={26} fill={tokens['brand02.01']} />
      <Circle cx={150} cy={52} r={19} fill="none" stroke={tokens['brand05.04']} strokeWidth={2} />
      <Path d="M150 40 158 52 150 64 142 52Z" fill={tokens['brand05.04']} />
    </Drawing>
  );
});
