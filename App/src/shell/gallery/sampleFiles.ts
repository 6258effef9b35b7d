import type { Samples } from '@/design-system/frame/samples';

declare global {
  interface NodeRequire {
    /** All files below a folder, as the app's bundler brings them. */
    context(
      folder: string,
      isDeep: boolean,
      name: RegExp,
    ): ((path: string) => unknown) & { keys(): string[] };
  }
}

// biome-ignore lint/plugin: the bundler takes nothing but a relative path here
const files = require.context('../..', true, /\.samples\.ts$/);
const paths = files.keys();

/** Every `*.samples.ts` of the app, by its path in the sources. Tests have them from `testing/sampleFiles.ts`. */
export const sampleFiles: Readonly<Record<string, Samples>> = Object.fromEntries(
  paths.map((path) => [path.slice(2), (files(path) as { samples: Samples }).samples]),
);
