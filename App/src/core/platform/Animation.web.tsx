import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { LateFile } from '@/core/lateFile';
import { attempt } from '@/core/telemetry/attempt';
import type { AnimationProps } from './Animation';

/** The phone's player has a web version too, but that one fetches its engine from an outside host. */
const player = new LateFile(() => import('lottie-web/build/player/lottie_light'));

export function Animation(props: AnimationProps) {
  const { source, autoPlay = false, loop = true, speed = 1, resizeMode, onEnd, style, ref } = props;
  const box = useRef<View>(null);
  const animation = useRef<AnimationItem>(undefined);
  /** Was told to play before the player was there. */
  const isAwaited = useRef(false);
  useImperativeHandle(ref, () => ({
    play: () => {
      if (animation.current) animation.current.goToAndPlay(0, true);
      else isAwaited.current = true;
    },
  }));

  const ended = useEffectEvent(() => onEnd?.());
  const setSpeed = useEffectEvent(() => animation.current?.setSpeed(speed));
  useEffect(() => {
    let isGone = false;
    void attempt(async () => {
      const { default: lottie } = player.content ?? (await player.fetch());
      if (isGone) return;
      animation.current = lottie.loadAnimation({
        container: box.current as unknown as Element,
        // the player writes into its document
        ...('uri' in source ? { path: String(source.uri) } : { animationData: structuredClone(source) }),
        autoplay: autoPlay || isAwaited.current,
        loop,
        rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
      });
      isAwaited.current = false;
      animation.current.addEventListener('complete', () => ended());
      setSpeed();
    });
    return () => {
      isGone = true;
      animation.current?.destroy();
      animation.current = undefined;
    };
  }, [source, autoPlay, loop, resizeMode]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another speed holds for the animation that plays
  useEffect(() => setSpeed(), [speed]);

  return <View ref={box} style={style} />;
}
