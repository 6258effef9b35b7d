import { useEffect, useEffectEvent, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { Card, type CardProps } from './Card';

export interface AnimatedCardProps extends CardProps {
  /** Store path: the card is visible while there is a value at it. Without a path it is always visible. */
  displayStateKey?: string;
  /** After `delay` the card grows and fades out, instead of fading in. */
  fadeOutAndScale?: boolean;
  /** How many times as large the card gets while it fades out. */
  scaleValue?: number;
  /** Milliseconds. */
  duration?: number;
  delay?: number;
  /** Called each time the card has faded in, and once when the time for fading out is over, even if the card stays. */
  onAnimationFinish?: () => unknown;
}

/** A card that fades in and out. */
export const AnimatedCard = widget<AnimatedCardProps>(
  'AnimatedCard',
  { kinds: { scaleValue: 'number' } },
  ({ displayStateKey, fadeOutAndScale, scaleValue = 20, duration = 500, onAnimationFinish, ...card }) => {
    const delay = card.delay ?? 0;
    const isThere = Boolean(useLive<unknown>(displayStateKey, !displayStateKey));
    const presence = useSharedValue(0);
    const exit = useSharedValue(1);
    const scale = useSharedValue(1);
    const finish = useEffectEvent(() => void onAnimationFinish?.());

    const appear = useEffectEvent(() => {
      const tell = () => finish();
      const to = isThere ? Number(card.opacity ?? 1) : 0;
      const fade = withTiming(to, { duration }, (isDone) => {
        if (isDone && isThere) scheduleOnRN(tell);
      });
      presence.set(withDelay(delay, fade));
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: appearing and disappearing start it
    useEffect(() => appear(), [isThere]);

    const [hasLeft, setLeft] = useState(false);
    const leave = useEffectEvent(() => {
      const tell = () => {
        setLeft(true);
        finish();
      };
      scale.set(withDelay(delay, withTiming(scaleValue, { duration })));
      const fade = withTiming(0, { duration: duration * 1.2 }, (isDone) => {
        if (isDone) scheduleOnRN(tell);
      });
      exit.set(withDelay(delay, fade));
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: a changed delay starts the animation again
    useEffect(() => leave(), [delay]);

    const style = useAnimatedStyle(() =>
      fadeOutAndScale
        ? { opacity: exit.get(), transform: [{ scale: scale.get() }] }
        : { opacity: presence.get(), transform: [{ scale: 1 }] },
    );
    const isGone = fadeOutAndScale ? hasLeft : !isThere;
    return (
      // an invisible card can neither be pressed nor read out
      <Animated.View
        aria-hidden={isGone}
        {...{ inert: isGone }}
        style={[style, isGone && { pointerEvents: 'none' }]}
      >
        <Card {...card} />
      </Animated.View>
    );
  },
);
