/*
 * Wraps the shared Lottie player in widgets that differ in where the animation comes from and how
 * much room it gets. The source is an address, a name looked up in a small table, the current
 * theme, or fixed for the widget. Every widget here starts its animation by itself. Names are
 * looked up with `own`, and a name without an animation draws no animation instead of failing.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { buttonGlow } from '@/content/animations/buttonGlow';
import { pennyDrop, savings } from '@/content/animations/coins';
import { identityChecks } from '@/content/animations/identity';
import { loaders } from '@/content/animations/loaders';
import { failure, success } from '@/content/animations/outcomes';
import { newApp } from '@/content/animations/promotions';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { margins } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { Card } from './Card';
import { Lottie, type LottieProps } from './Lottie';

/** Animations that a layout or a screen names. They play at once. */

type Settings = Pick<LottieProps, 'width' | 'height' | 'speed' | 'loop'>;

/**
 * Grows to fill the free space of its parent, so the animation stands in the middle of it.
 */
const Centred = ({ children }: { children: ReactNode }) => (
  <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>{children}</View>
);

/** An animation that is loaded from an address. */
export const LottieRemoteComponent = widget<Settings & { sourceName: string }>(
  'LottieRemoteComponent',
  { required: ['sourceName'] },
  ({ sourceName, width = 320, height = 100, speed, loop }) => (
    <Centred>
      <Lottie source={{ uri: sourceName }} autoPlay {...{ width, height, speed, loop }} />
    </Centred>
  ),
);

/**
 * The keys are the names that layouts send, so renaming one breaks the layouts that use it. The
 * values can be exchanged freely.
 */
const named = { pennyDrop, inNewAppBanner: newApp.star, inNewAppBanner2: newApp.arrow };

export const LottieWrapper = widget<Settings & { sourceName?: keyof typeof named }>(
  'LottieWrapper',
  {},
  ({ sourceName, width = 320, height = 320, speed, loop }) => {
    // The name is optional and comes from outside, so the type alone does not guarantee a match;
    // without one the widget takes no room at all.
    const source = own(named, sourceName);
    if (!source) return null;
    return (
      <Centred>
        <Lottie source={source} autoPlay {...{ width, height, speed, loop }} />
      </Centred>
    );
  },
);

/** Makes an animation for the pages that show the progress of an identity check. */
const checking = (name: string, source: object, size: Settings, room: { above: number; below?: number }) =>
  widget(name, {}, () => (
    <View style={{ alignItems: 'center', paddingTop: room.above, paddingBottom: room.below }}>
      <Lottie source={source} autoPlay speed={2} {...size} />
    </View>
  ));
/**
 * Shared sizes: `large` serves the two checks for stocks and funds and also GenericLottie, so a
 * change here resizes all of them.
 */
const { sm, xxxxl } = margins;
const large = { width: 220, height: 246 };
/**
 * Its animation is smaller than `large`, and it has one `sm` more above and, unlike the other two,
 * padding below.
 */
export const CryptoKYCLottie = checking(
  'CryptoKYCLottie',
  identityChecks.crypto,
  { width: 180, height: 200 },
  { above: xxxxl + 2 * sm, below: sm },
);
export const USKYCLottie = checking('USKYCLottie', identityChecks.usStocks, large, { above: xxxxl + sm });
export const MFKYCLottie = checking('MFKYCLottie', identityChecks.mutualFunds, large, { above: xxxxl + sm });

/**
 * The width may be a percentage, so it goes to the player in `style` together with the height.
 */
export interface ButtonLottieProps {
  size?: keyof typeof buttonGlow;
  width?: number | `${number}%`;
  height?: number;
}

/** An animation that draws attention to a button. */
export const ButtonLottie = widget<ButtonLottieProps>(
  'ButtonLottie',
  {},
  ({ size = 'md', width = '100%', height = 24 }) => {
    // An unknown size leaves the card empty but still in place.
    const source = own(buttonGlow, size);
    return <Card>{source && <Lottie source={source} autoPlay style={{ width, height }} />}</Card>;
  },
);

export const StakingOnboardingLottie = widget<Settings>('StakingOnboardingLottie', {}, (size) => (
  <Lottie source={savings} autoPlay width={size.width} height={size.height} loop={size.loop} speed={2} />
));

/**
 * The width; the height is a fifth of it, 260 / 5 = 52, so changing this number keeps the
 * proportions.
 */
const LOADER = 260;

/** The animation for something that takes long. */
export const LoaderLottie = widget('LoaderLottie', {}, () => (
  <Lottie
    source={loaders[useTheme().theme]}
    autoPlay
    width={LOADER}
    height={LOADER / 5}
    style={{ alignSelf: 'center' }}
  />
));

const outcomes = { success, failed: failure };

/** The animations for success and for failure. */
export const GenericLottie = widget<{ sourceName: keyof typeof outcomes }>(
  'GenericLottie',
  { required: ['sourceName'] },
  ({ sourceName }) => {
    // An unknown name gives no source, and the widget then returns that empty value and draws
    // nothing.
    const source = own(outcomes, sourceName);
    return source && <Lottie source={source} autoPlay speed={2} {...large} />;
  },
);
