import { Circle, G, Path } from 'react-native-svg';
import { Drawing } from '@/design-system/basics/Drawing';
import { MascotFigure } from '@/design-system/basics/Mascot';
import { useTheme } from '@/design-system/theme/useTheme';

/** The mascot looks for a signal. Drawn by the app, for there is no network to fetch a picture from. */
export function NoInternetPicture() {
  const { tokens } = useTheme();
  const ink = tokens['typography01.01'];
  return (
    <Drawing width={200} height={200} viewBox="0 0 200 200">
      <Circle cx={100} cy={100} r={96} fill={tokens['brand05.20']} />
      <G x={50} y={84}>
        <MascotFigure fill={tokens['brand03.01']} ink={ink} />
      </G>
      <G stroke={tokens['brand02.01']} strokeWidth={7} strokeLinecap="round" fill="none">
        <Path d="M66 46c20-18 48-18 68 0" />
        <Path d="M80 62c12-10 28-10 40 0" />
        <Path d="M72 76 128 28" stroke={tokens['functions.error']} />
      </G>
    </Drawing>
  );
}
