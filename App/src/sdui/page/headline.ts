import type { LayoutNode } from '@/core/layout';
import { recordsIn } from '@/core/records';

/**
 * The first text that the user sees on a page and that is not empty. With `isHeading` only headings count, and no mere
 * amounts, which are nobody else's business in the browser's tab.
 */
export function headlineOf(nodes: unknown, isHeading = false): string | undefined {
  for (const { type, attributes, subComponents } of recordsIn<LayoutNode>(nodes)) {
    const { text, renderAs, variant, isHide } = attributes ?? {};
    if (isHide === true || type === 'bottomSheet') continue;
    const counts = !isHeading || (/^h/.test(String(renderAs ?? variant)) && /\p{L}/u.test(String(text)));
    const words = type === 'text' && counts ? text : headlineOf(subComponents, isHeading);
    if (typeof words === 'string' && words) return words;
  }
  return undefined;
}
