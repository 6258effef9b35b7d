import Animated from 'react-native-reanimated';
import { IdentityPicture } from '@/design-system/basics/IdentityPicture';

const floating = {
  animationName: { from: { transform: [{ translateY: 4 }] }, to: { transform: [{ translateY: -4 }] } },
  animationDuration: 1200,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** The picture of a prompt about an identity check. */
export const FloatingIdentity = () => (
  <Animated.View style={floating}>
    <IdentityPicture />
  </Animated.View>
);
