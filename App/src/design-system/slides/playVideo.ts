import { openOutside } from '@/core/platform/browser';

/** Plays a film of the public video site there: in its app on a phone that has it, else in the browser. */
export const playVideo = (id: string | number) =>
  openOutside(`https://www.youtube.com/watch?v=${encodeURIComponent(id)}`);
