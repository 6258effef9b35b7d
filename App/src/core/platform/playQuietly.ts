import type { VideoView } from 'expo-video';

/** Prevents the error that a browser reports when a video cannot start. A phone reports none. */
export const playQuietly = (_: VideoView | null) => {};
