import type { VideoView } from 'expo-video';

/**
 * Catches the error of `play`, with which a browser reports a video that is removed before it has begun, or may not
 * begin by itself. The library does not catch it, so it would count as an error of the page.
 */
export function playQuietly(view: VideoView | null) {
  const video = view?.nativeRef.current as unknown as HTMLVideoElement | null;
  if (!video) return;
  video.play = async () => {
    await HTMLMediaElement.prototype.play.call(video)?.catch(() => {});
  };
}
