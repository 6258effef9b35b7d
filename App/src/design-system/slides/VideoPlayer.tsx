import type { Ref } from 'react';
import type { DimensionValue } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Video, type VideoHandle } from '@/core/platform/Video';
import { widget } from '@/design-system/frame/widget';
import { useShared } from './useShared';

interface Switches {
  paused?: boolean;
  muted?: boolean;
}

export interface VideoPlayerProps extends Switches {
  url: string;
  /** Address of the picture that is shown until the film is. */
  thumbnail?: string;
  resizeMode?: 'contain' | 'cover';
  repeat?: boolean;
  /** `paused` and `muted` as an animated value, which takes precedence over both. */
  animatedProps?: Pick<SharedValue<Switches>, 'get'>;
  /** Lets an iPhone show the film on another screen. */
  allowsExternalPlayback?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  flex?: number;
  /** Gets the length of the film in seconds, once it is known. */
  getVideoDuration?: (seconds: number) => void;
  ref?: Ref<VideoHandle>;
}

const NONE: Switches = {};

/** A film without controls of its own. */
export const VideoPlayer = widget<VideoPlayerProps>(
  'VideoPlayer',
  { required: ['url'] },
  ({ ref, url, thumbnail, repeat = true, width, height, flex, getVideoDuration, ...props }) => {
    const { paused = props.paused, muted = props.muted } = useShared(props.animatedProps, NONE);
    return (
      <Video
        ref={ref}
        address={url}
        poster={thumbnail}
        loop={repeat}
        paused={paused}
        muted={muted}
        resizeMode={props.resizeMode}
        allowsExternalPlayback={props.allowsExternalPlayback}
        onDuration={getVideoDuration}
        style={{ width, height, flex }}
      />
    );
  },
);
