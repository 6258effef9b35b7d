import { ImageBanner } from '@/design-system/cards/ImageBanner';
import { PressableView } from '@/design-system/frame/PressableView';
import { widget } from '@/design-system/frame/widget';
import { PlayMark } from './PlayMark';
import { playVideo } from './playVideo';

export interface VideoThumbnailProps {
  /** Id of a film on the public video site. */
  videoId: string | number;
  thumbnailUrl: string;
  /** Must be given, but has no effect here. */
  apiKey: string;
  radius?: number;
  /** In place of playing the film. */
  onClick?: (event?: unknown) => unknown;
}

/** The picture of a film, which a press plays. */
export const VideoThumbnail = widget<VideoThumbnailProps>(
  'Video',
  {
    required: ['videoId', 'thumbnailUrl', 'apiKey'],
    fetched: { videoId: 'text', thumbnailUrl: 'text', apiKey: 'text' },
  },
  ({ videoId, thumbnailUrl, radius = 12, onClick, testId, accessibilityLabel = 'Play video' }) => (
    <PressableView
      accessibilityLabel={accessibilityLabel}
      testID={testId}
      onClick={onClick ?? (() => playVideo(videoId))}
    >
      <ImageBanner src={thumbnailUrl} radius={radius} />
      <PlayMark size="xxl" />
    </PressableView>
  ),
);
