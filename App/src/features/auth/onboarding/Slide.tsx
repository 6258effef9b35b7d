/*
 * Renders one onboarding slide from plain props, with the picture above two centred texts. The
 * caller decides through `isCurrent` which slide is in front, and the slide keeps no state of its
 * own. `picture` is a bare file name, because the folder and the `.png` ending are added here.
 */
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { calculatedENV } from '@/core/config/settings';
import { Image } from '@/design-system/foundation/Image';
import { scale } from '@/design-system/foundation/spacing';
import { Text } from '@/design-system/foundation/Text';

export interface OnboardingCarouselSlideProps {
  /** A picture of the asset host. */
  picture: string;
  bottomTitle: string;
  bottomDescription: string;
  /** The slide is the one in front: its picture comes to life each time anew. */
  isCurrent: boolean;
}

/**
 * Ends in the picture's normal look, so removing the style afterwards changes nothing visible. At
 * 60%, 420 ms in, the scale is 1.05 and then shrinks back to 1.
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

/** One thing that the app is good for. */
export function OnboardingCarouselSlide(props: OnboardingCarouselSlideProps) {
  // The hook renders the slide again when the window changes size, so the picture keeps its share
  // of the width.
  const { width } = useWindowDimensions();
  return (
    <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center' }}>
      <Animated.View style={props.isCurrent && arriving}>
        <Image
          src={`${calculatedENV('ASSET_URL')}/assets/${props.picture}.png`}
          width={width * scale * 0.8}
          resizeMode="contain"
          sameForLight={false}
        />
      </Animated.View>
      <View style={{ paddingHorizontal: 32, paddingBottom: 72, gap: 8 }}>
        <Text variant="header4" weight={700} textAlign="center">
          {props.bottomTitle}
        </Text>
        <Text variant="value4" textAlign="center" color="grey01_black04">
          {props.bottomDescription}
        </Text>
      </View>
    </View>
  );
}
