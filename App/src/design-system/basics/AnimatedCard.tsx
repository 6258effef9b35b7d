import { useEffect, useEffectEvent, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { Card, type CardProps } from './Card';

export interface AnimatedCardProps extends CardProps {
  /** Store path: the card fades in and out with what is there. Without one it stays. */
  displayStateKey?: string;
  /** It leaves as soon as it is there, growing and fading. */
  fadeOutAndScale?: boolean;
  /** How many times as large it gets on that way. */
  scaleValue?: number;
  /** Milliseconds. */
  duration?: number;
  delay?: number;
  /** It has faded in; and once, it has had the time to leave. */
  onAnimationFinish?: () => unknown;
}

/** A card that comes and goes. */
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
    // biome-ignore lint/correctness/useExhaustiveDependencies: only its coming and going starts it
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
    // biome-ignore lint/correctness/useExhaustiveDependencies: another delay starts it anew
    useEffect(() => leave(), [delay]);

    const style = useAnimatedStyle(() =>
      fadeOutAndScale
        ? { opacity: exit.get(), transform: [{ scale: scale.get() }] }
        : { opacity: presence.get(), transform: [{ scale: 1 }] },
    );
    const isGone = fadeOutAndScale ? hasLeft : !isThere;
    return (
      // what is not seen is neither pressed nor read out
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
