import type { Ref } from 'react';
import type { DimensionValue } from 'react-native';
import { Video, type VideoHandle } from '@/core/platform/Video';
import { widget } from '@/design-system/frame/widget';

export interface VideoPlayerProps {
  url: string;
  /** Address of the picture that is shown until the film is. */
  thumbnail?: string;
  resizeMode?: 'contain' | 'cover';
  repeat?: boolean;
  paused?: boolean;
  muted?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  flex?: number;
  /** Gets its length in seconds once that is known. */
  getVideoDuration?: (seconds: number) => void;
  ref?: Ref<VideoHandle>;
}

/** A film without controls of its own. */
export const VideoPlayer = widget<VideoPlayerProps>(
  'VideoPlayer',
  { required: ['url'] },
  ({ ref, url, thumbnail, repeat = true, width, height, flex, getVideoDuration, ...props }) => (
    <Video
      ref={ref}
      address={url}
      poster={thumbnail}
      loop={repeat}
      paused={props.paused}
      muted={props.muted}
      resizeMode={props.resizeMode}
      onDuration={getVideoDuration}
      style={{ width, height, flex }}
    />
  ),
);
