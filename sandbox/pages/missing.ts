import type { Page } from '@/core/layout';

/** Stands in for a page that nobody has laid out yet. */
export const missingPage = (name: string): readonly Page[] => [
  { type: 'text', attributes: { text: `The sandbox has no page "${name}" yet.` } },
];
