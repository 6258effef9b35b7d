/// <reference types="vite/types/importMeta.d.ts" />
import type { Samples } from '@/design-system/frame/samples';

/** What `shell/gallery/sampleFiles.ts` is in the app. */
export const sampleFiles: Readonly<Record<string, Samples>> = Object.fromEntries(
  Object.entries(
    import.meta.glob<Samples>('/App/src/**/*.samples.ts', { eager: true, import: 'samples' }),
  ).map(([path, samples]) => [path.replace('/App/src/', ''), samples]),
);
