import type { VideoView } from 'expo-video';

/** A phone says nothing. */
export const playQuietly = (_: VideoView | null) => {};
