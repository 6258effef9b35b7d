import { Platform } from 'react-native';

/** What a browser reads of a part of the page. */
function wordsOf(node: Node): string {
  if (!(node instanceof Element)) return node.textContent ?? '';
  if (node.getAttribute('aria-hidden') === 'true') return '';
  return node.getAttribute('aria-label') ?? node.getAttribute('alt') ?? contentOf(node);
}
const contentOf = (node: Node): string => Array.from(node.childNodes, wordsOf).filter(Boolean).join(' ');

interface Focused {
  currentTarget: unknown;
}

const withoutFigures = (name: string) => name.replace(/[\d.,]+/g, '');

/** Ends the watch over the row that has the focus. */
let rest = () => {};

function watch(row: HTMLElement) {
  rest();
  let told = '';
  const tell = () => {
    const name = contentOf(row);
    if (told && withoutFigures(name) === withoutFigures(told)) return;
    told = name;
    row.setAttribute('aria-label', name);
  };
  tell();
  const watcher = new MutationObserver(tell);
  watcher.observe(row, { subtree: true, childList: true, characterData: true });
  rest = () => watcher.disconnect();
}

/**
 * For a row that is named by its content. While it has the focus in a browser, its name does not follow the figures in
 * it, or a screen reader would speak each time a price moves.
 */
export const steadyName = Platform.OS === 'web' && {
  onFocus: ({ currentTarget }: Focused) => watch(currentTarget as HTMLElement),
  onBlur: ({ currentTarget }: Focused) => {
    rest();
    (currentTarget as HTMLElement).removeAttribute('aria-label');
  },
};
