import type { AnimationItem } from 'lottie-web';
import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';

/** The phone's player has a web version too, but that one fetches its engine from an outside host. */
export function Animation(props: AnimationProps) {
  const { source, autoPlay = false, loop = true, speed = 1, resizeMode, onEnd, style, ref } = props;
  const box = useRef<View>(null);
  const player = useRef<AnimationItem>(undefined);
  useImperativeHandle(ref, () => ({ play: () => player.current?.goToAndPlay(0, true) }));

  const ended = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const item = lottie.loadAnimation({
      container: box.current as unknown as Element,
      // the player writes into its document
      ...('uri' in source ? { path: String(source.uri) } : { animationData: structuredClone(source) }),
      autoplay: autoPlay,
      loop,
      rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
    });
    item.addEventListener('complete', () => ended());
    player.current = item;
    return () => item.destroy();
  }, [source, autoPlay, loop, resizeMode]);
  useEffect(() => player.current?.setSpeed(speed), [speed]);

  return <View ref={box} style={style} />;
}
