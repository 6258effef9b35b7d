import type { LayoutNode } from '@/core/layout';
import { recordsIn } from '@/core/records';

/** The first text of a page that is not empty. With `isHeading` only headings count. */
export function headlineOf(nodes: unknown, isHeading = false): string | undefined {
  for (const { type, attributes, subComponents } of recordsIn<LayoutNode>(nodes)) {
    const { text, renderAs, variant } = attributes ?? {};
    const counts = !isHeading || /^h/.test(String(renderAs ?? variant));
    const words = type === 'text' && counts ? text : headlineOf(subComponents, isHeading);
    if (typeof words === 'string' && words) return words;
  }
  return undefined;
}
