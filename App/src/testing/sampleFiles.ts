/// <reference types="vite/types/importMeta.d.ts" />
import type { Samples } from '@/design-system/frame/samples';

/** Does for tests what `shell/gallery/sampleFiles.ts` does in the app. */
export const sampleFiles: Readonly<Record<string, Samples>> = Object.fromEntries(
  Object.entries(
    import.meta.glob<Samples>('/App/src/**/*.samples.ts', { eager: true, import: 'samples' }),
  ).map(([path, samples]) => [path.replace('/App/src/', ''), samples]),
);
