export { VerticalGesture as verticalGesture } from './VerticalGesture';
export { VerticalGestureView as verticalGestureView } from './VerticalGestureView';
export { VideoCardContainer as videoCardContainer } from './VideoCardContainer';
export { VideoThumbnail as video, VideoThumbnail as videoCard } from './VideoThumbnail';
