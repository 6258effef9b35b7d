import { StyleSheet } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { Icon } from '@/design-system/basics/Icon';
import { themes } from '@/design-system/theme/theme';

const breathing = {
  animationName: { from: { opacity: 0.4, transform: [{ scale: 0.9 }] }, to: { opacity: 1 } },
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Covers the site for professional traders while it loads. It is dark in both themes, like that site. */
export const PageTransition = () => (
  <Animated.View exiting={FadeOut.delay(300)} style={styles.cover}>
    <Animated.View style={breathing}>
      <Icon name="orvanta_logo_white" size="xxxl" sameForLight />
    </Animated.View>
  </Animated.View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themes.dark.screen.black01,
  },
});
