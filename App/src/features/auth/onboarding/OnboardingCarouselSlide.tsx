/*
 * Renders one onboarding slide: a picture above a centred title and description. The `lottie` key
 * is looked up in `pictures`, and the resulting file name becomes a PNG address under `ASSET_URL`.
 * A key without an entry leaves out the picture while the texts stay. Comparing `index` with
 * `currentIndex` decides whether the picture carries the entrance animation.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { calculatedENV } from '@/core/config/settings';
import { useWidth } from '@/core/react/useWidth';
import { own } from '@/core/records';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { scale } from '@/design-system/theme/spacing';

/** Pictures of the asset host. */
const pictures = {
  onboarding1: 'onboarding_returns',
  onboarding2: 'onboarding_portfolio',
  onboarding3: 'onboarding_contacts',
};

export interface OnboardingCarouselSlideProps {
  /** The name of the slide's picture, which is animated each time that the slide comes to the front. */
  lottie?: keyof typeof pictures;
  bottomTitle?: string;
  bottomDescription?: string;
  /** The position of this slide, and of the slide in front. */
  index?: number;
  currentIndex?: number;
}

/**
 * The picture rises 24 points while it fades in, overshoots to 1.05 at 60% (420 of the 700 ms) and
 * settles at 1. The last frame equals the unstyled look, so nothing jumps when the animation ends.
 */
const arrival = {
  from: { opacity: 0, transform: [{ translateY: 24 }, { scale: 0.8 }] },
  '60%': { opacity: 1, transform: [{ translateY: 0 }, { scale: 1.05 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }, { scale: 1 }] },
};
const arriving = {
  animationName: arrival,
  animationDuration: 700,
  animationTimingFunction: 'ease-out',
} as const;

/** A slide that presents one benefit of the app. */
export const OnboardingCarouselSlide = widget<OnboardingCarouselSlideProps>(
  'OnboardingCarouselSlide',
  {},
  ({ lottie, bottomTitle, bottomDescription, index, currentIndex }) => {
    // The picture takes 80% of this width after the theme's `scale`: 400 with a scale of 1 gives
    // 320.
    const width = useWidth();
    const picture = own(pictures, lottie);
    return (
      <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center' }}>
        {picture && (
          <Animated.View style={index === currentIndex && arriving}>
            <Image
              src={`${calculatedENV('ASSET_URL')}/assets/${picture}.png`}
              width={width * scale * 0.8}
              resizeMode="contain"
              sameForLight={false}
            />
          </Animated.View>
        )}
        <View style={{ paddingHorizontal: 32, paddingBottom: 72, gap: 8 }}>
          <Text variant="header4" weight={700} textAlign="center">
            {bottomTitle}
          </Text>
          <Text variant="value4" textAlign="center" color="grey01_black04">
            {bottomDescription}
          </Text>
        </View>
      </View>
    );
  },
);
