import type { VideoView } from 'expo-video';

/**
 * A browser reports a film that is taken away before it has begun, or that must not begin by itself, to whoever has
 * started it. The library leaves that to nobody, which counts as an error of the page.
 */
export function playQuietly(view: VideoView | null) {
  const video = view?.nativeRef.current as unknown as HTMLVideoElement | null;
  if (!video) return;
  video.play = async () => {
    await HTMLMediaElement.prototype.play.call(video)?.catch(() => {});
  };
}
