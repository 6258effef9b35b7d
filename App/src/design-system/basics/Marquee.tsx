import { View } from 'react-native';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { margins, space } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, MarginKey } from '@/design-system/theme/vocabulary';
import { Drift } from './Drift';
import { Gradient } from './Gradient';

export interface MarqueeProps {
  /** Milliseconds in which all elements pass once. */
  animateTime?: number;
  /** Without effect: there are always as many copies as fill the width. */
  numOfRows?: number;
  /** Without effect, too: the box would be empty. */
  isFadedBox?: boolean;
  faddedBoxWidth?: number;
  elementSpacing?: MarginKey | '';
  /** The elements emerge from this colour at the right edge, and fade into it at the left. */
  gradientColor?: CardColour;
}

const left = { x: 0, y: 0.5 };
const right = { x: 1, y: 0.5 };

/** Elements that move past in an endless row: chips, prices, logos. */
export const Marquee = widget<MarqueeProps>(
  'Marquee',
  { required: ['children'], fetched: { children: 'any', animateTime: 'number' } },
  ({ children, animateTime = 3000, elementSpacing = '2b', gradientColor, testId }) => {
    const { card } = useTheme();
    const edge = card[gradientColor ?? 'black01'];
    const fades = gradientColor && [edge, fade(edge, 0)];
    const side = { width: space(10), zIndex: 1 };
    return (
      <View testID={testId} style={{ flexShrink: 1 }}>
        <Gradient
          colours={[fade(edge, 0), card.white, fade(edge, 0)]}
          style={{ right: 'auto', width: space(0.5) }}
        />
        <Drift duration={animateTime}>
          {childList(children).map((element) => (
            <View key={element.key} style={{ paddingRight: elementSpacing ? margins[elementSpacing] : 0 }}>
              {element}
            </View>
          ))}
        </Drift>
        <Gradient colours={fades || []} start={left} end={right} style={{ ...side, right: 'auto' }} />
        <Gradient colours={fades || []} start={right} end={left} style={{ ...side, left: 'auto' }} />
      </View>
    );
  },
);
