/*
 * Draws an identity card from simple shapes in a space of 200 by 140 units, with colours from the
 * current theme. Later shapes cover earlier ones, so the order matters: card, portrait panel,
 * mascot, lines of text, then the disc with its tick. The disc's outline has the card's own
 * colour, which sets it apart where it overlaps the corner.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import { Drawing } from './Drawing';
import { MascotFigure } from './Mascot';

/** A picture of an identity card with the mascot on it, and a tick at its corner. */
export const IdentityPicture = widget('IdentityPicture', {}, () => {
  const { tokens } = useTheme();
  // Shared by the three bars that stand for text. The corner radius of 4 is half the height of 8,
  // which makes their ends fully round.
  const line = { fill: tokens['brand02.06'], height: 8, rx: 4 };
  return (
    <Drawing width={200} height={140} viewBox="0 0 200 140">
      <Rect x={10} y={10} width={172} height={112} rx={16} fill={tokens['brand02.01']} />
      <Rect x={24} y={30} width={64} height={72} rx={10} fill={tokens['brand02.09']} />
      <G x={28} y={40} scale={0.56}>
        <MascotFigure fill={tokens['brand03.01']} ink={tokens['typography01.01']} />
      </G>
      <Rect x={102} y={38} width={62} {...line} />
      <Rect x={102} y={58} width={44} {...line} />
      <Rect x={102} y={78} width={54} {...line} />
      <Circle
        cx={172}
        cy={112}
        r={20}
        fill={tokens['brand05.04']}
        stroke={tokens['brand02.01']}
        strokeWidth={4}
      />
      <Path
        d="M163 112l6 6 12-12"
        fill="none"
        stroke={tokens['marketIndicators.marketUp']}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Drawing>
  );
});
