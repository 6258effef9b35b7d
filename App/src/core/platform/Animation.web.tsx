import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { awaited } from '@/core/async';
import { LateFile } from '@/core/lateFile';
import { useSeen } from '@/core/react/focus';
import { handleError } from '@/core/telemetry/errors';
import type { AnimationProps } from './Animation';

/** The phone's player has a web version too, but that one fetches its engine from an outside host. */
const player = new LateFile(() => import('lottie-web/build/player/lottie_light'));

export function Animation(props: AnimationProps) {
  const { source, autoPlay = false, loop = true, speed = 1, resizeMode, onEnd, style, ref } = props;
  /**
   * The address itself, not the record around it: a new record with the same address must not load the animation again.
   */
  const origin = 'uri' in source ? String(source.uri) : source;
  const box = useRef<View>(null);
  const animation = useRef<AnimationItem>(undefined);
  /** Was told to play, maybe before the player was there. */
  const isPlaying = useRef(false);
  const isSeen = useSeen();
  useEffect(() => {
    if (isSeen) return undefined;
    animation.current?.pause();
    return () => {
      if (isPlaying.current) animation.current?.play();
    };
  }, [isSeen]);
  useImperativeHandle(ref, () => ({
    play: () => {
      isPlaying.current = true;
      animation.current?.goToAndPlay(0, true);
      if (!isSeen) animation.current?.pause();
    },
  }));

  const starts = useEffectEvent(() => isPlaying.current && isSeen);
  const ended = useEffectEvent(() => {
    isPlaying.current = false;
    onEnd?.();
  });
  const setSpeed = useEffectEvent(() => animation.current?.setSpeed(speed));
  useEffect(() => {
    let isOver = false;
    if (autoPlay) isPlaying.current = true;
    const failed = (error: unknown) => {
      if (isOver) return;
      isOver = true;
      handleError(error);
      ended();
    };
    const load = async () => {
      const { default: lottie } = player.content ?? (await awaited(player.fetch()));
      if (isOver) return;
      const item = lottie.loadAnimation({
        container: box.current as unknown as Element,
        // the player writes into its document
        ...(typeof origin === 'string' ? { path: origin } : { animationData: structuredClone(origin) }),
        autoplay: starts(),
        loop,
        rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
      });
      animation.current = item;
      item.addEventListener('complete', () => ended());
      for (const event of ['data_failed', 'error'] as const)
        item.addEventListener(event, () => failed(unplayable(origin)));
      setSpeed();
    };
    load().catch(failed);
    return () => {
      isOver = true;
      animation.current?.destroy();
      animation.current = undefined;
    };
  }, [origin, autoPlay, loop, resizeMode]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another speed holds for the animation that plays
  useEffect(() => setSpeed(), [speed]);

  return <View ref={box} style={style} />;
}

const unplayable = (origin: unknown) =>
  new Error(`Unable to fetch lottie file ${typeof origin === 'string' ? origin : 'of the app'}`);
