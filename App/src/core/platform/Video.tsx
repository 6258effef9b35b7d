import { useEventListener } from 'expo';
import { Image } from 'expo-image';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFocused, useForeground } from '@/core/react/focus';
import { playQuietly } from './playQuietly';

export interface VideoHandle {
  seek: (seconds: number) => void;
}

export interface VideoProps {
  address: string;
  paused?: boolean;
  muted?: boolean;
  loop?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** Lets an iPhone show the film on another screen. */
  allowsExternalPlayback?: boolean;
  /** Address of a picture that is shown until the first frame is. */
  poster?: string;
  /** Gets the length in seconds, each time that the film becomes ready to play. */
  onDuration?: (seconds: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
}

/** Plays a film. It rests while its screen is covered or the app in the background. */
export function Video(props: VideoProps) {
  const { address, paused = false, muted = false, loop = false, resizeMode = 'cover', poster } = props;
  const { allowsExternalPlayback = false } = props;
  const [drawn, setDrawn] = useState('');
  const view = useRef<VideoView>(null);
  useLayoutEffect(() => playQuietly(view.current), []);
  const player = useVideoPlayer({ uri: address, useCaching: true });
  useImperativeHandle(props.ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds;
    },
  }));

  const focused = useFocused();
  const foreground = useForeground();
  const plays = !paused && focused && foreground;
  useEffect(() => {
    player.muted = muted;
    player.loop = loop;
    player.allowsExternalPlayback = allowsExternalPlayback;
    if (plays) player.play();
    else player.pause();
  }, [player, muted, loop, allowsExternalPlayback, plays]);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') props.onDuration?.(player.duration);
  });

  return (
    <View style={props.style}>
      <VideoView
        ref={view}
        player={player}
        style={styles.film}
        contentFit={resizeMode}
        nativeControls={false}
        playsInline
        onFirstFrameRender={() => setDrawn(address)}
      />
      {poster && drawn !== address ? (
        <Image source={poster} style={StyleSheet.absoluteFill} contentFit={resizeMode} />
      ) : null}
    </View>
  );
}

// without both width and height, a browser shows a video in its own size
const styles = StyleSheet.create({ film: { width: '100%', height: '100%' } });
