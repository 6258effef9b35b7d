import { View } from 'react-native';
import { Gradient } from '@/design-system/basics/Gradient';
import { space } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';

/** The padding of a page's fixed footer. */
const PADDING = space(4);

/** A gradient above a fixed footer, in which the scrolling content fades out. It must be the footer's first child. */
export function Fade() {
  const { theme, screen } = useTheme();
  const [colour, strength] = theme === 'dark' ? [screen.black01, 100] : ['#000000', 5];
  return (
    <View
      style={{
        position: 'absolute',
        bottom: '100%',
        left: -PADDING,
        right: -PADDING,
        height: 68,
        marginBottom: PADDING,
        pointerEvents: 'none',
      }}
    >
      <Gradient colours={[fade(colour, 0), fade(colour, strength)]} />
    </View>
  );
}
