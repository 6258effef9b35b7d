import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { FlatListComponent } from './FlatListComponent';

/**
 * Shows the type of a node as its text, and nothing where there is no node, such as a header that
 * was left out.
 */
const draw = (node?: LayoutNode) => node && <Text>{node.type}</Text>;
const letters = ['a', 'b', 'c'].map((type) => ({ type }));

test('the nodes of a list are between header and footer, with gaps only between the nodes', () => {
  render(
    <FlatListComponent
      uiEngine={draw}
      headerComponent={{ type: 'header ' }}
      footerComponent={{ type: 'footer' }}
      itemsToRender={[{ type: 'one ' }, { type: 'two ' }]}
      spacingBetween="3b"
    />,
  );
  expect(document.body.textContent).toBe('header one two footer');
  // The gap sits in front of its node within the same line, so the first node has nothing before
  // it.
  const gapBefore = (text: string) => screen.getByText(text).previousElementSibling;
  expect(gapBefore('one')).toBeNull();
  expect((gapBefore('two') as HTMLElement).style.height).toBe('12px');
});

// Each row holds the settings, the expected text and, if given, the items. Rows without items use
// `letters`.
test.each([
  [{}, 'headabcfoot'],
  [{ inverted: true }, 'footcbahead'],
  [{ horizontal: true }, 'headabcfoot'],
  [{ numColumns: 2 }, 'headabcfoot'],
  [{ ListEmptyComponent: { type: 'none' } }, 'headabcfoot'],
  [{ ListEmptyComponent: { type: 'none' } }, 'headnonefoot', [] as LayoutNode[]],
  [{ ListEmptyComponent: () => <Text>nothing</Text> }, 'headnothingfoot', []],
])('with the settings %o it reads %s', (flatListProps, words, items = letters) => {
  render(
    <FlatListComponent
      uiEngine={draw}
      itemsToRender={items}
      headerComponent={{ type: 'head' }}
      footerComponent={{ type: 'foot' }}
      flatListProps={flatListProps}
    />,
  );
  expect(document.body.textContent).toBe(words);
  // Goes from the text over its cell to the line. With two columns, 'a' and 'b' share the first
  // line and 'c' begins the next.
  const line = screen.queryByText('b')?.parentElement?.parentElement;
  if ('numColumns' in flatListProps) expect(line?.textContent).toBe('ab');
});

test.each([false, true])(
  'a list reports once for each number of items that the user is near its end; horizontal: %s',
  (horizontal) => {
    const onEndReached = vi.fn();
    const list = (items: LayoutNode[]) => (
      <FlatListComponent uiEngine={draw} itemsToRender={items} flatListProps={{ onEndReached, horizontal }} />
    );
    const { rerender } = render(list(letters));
    // A new array of the same length leaves the count at 3, so nothing is reported again. The
    // fourth item below changes it.
    rerender(list([...letters]));
    expect(onEndReached).toHaveBeenCalledOnce();
    rerender(list([...letters, { type: 'd' }]));
    expect(onEndReached).toHaveBeenCalledTimes(2);
  },
);
