import { Platform } from 'react-native';

/** What a browser reads of a part of the page. */
function nameOf(node: Node): string {
  if (!(node instanceof Element)) return node.textContent ?? '';
  if (node.getAttribute('aria-hidden') === 'true') return '';
  const name = node.getAttribute('aria-label') ?? node.getAttribute('alt');
  return name ?? Array.from(node.childNodes, nameOf).filter(Boolean).join(' ');
}

interface Focused {
  currentTarget: unknown;
}

/**
 * For a row that is named by its content. In a browser it keeps the name that it has when it gets the focus, or a screen
 * reader would speak each time a price moves.
 */
export const steadyName = Platform.OS === 'web' && {
  onFocus: ({ currentTarget }: Focused) => {
    const row = currentTarget as HTMLElement;
    row.setAttribute('aria-label', nameOf(row));
  },
  onBlur: ({ currentTarget }: Focused) => (currentTarget as HTMLElement).removeAttribute('aria-label'),
};
