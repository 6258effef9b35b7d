/*
 * Checks how `ScreenBody` shares its children out between header, scrolling part and footer, by
 * comparing the text found in each.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { ScreenBody } from './ScreenBody';

const parts = () => {
  // An absent footer gives undefined here instead of an error.
  const text = (id: string) => screen.queryByTestId(id)?.textContent;
  return [document.body.textContent, text('scroll'), text('footer')];
};

// With counts 1 and 3 for two children, the header wins: the end is max(1, 2 - 3) = 1, so nothing
// scrolls and `b` is the footer.
test.each([
  ['both stay', [1, 1], ['a', 'b', 'c', 'd'], 'bc', 'd'],
  ['an absent header takes nothing from the body', [1, 1], [null, 'b', 'c', 'd'], 'bc', 'd'],
  ['an absent footer leaves no empty bar', [1, 1], ['a', 'b', false], 'b', undefined],
  ['a list counts as one child', [0, 1], ['a', ['b', 'c']], 'a', 'bc'],
  ['more of them than children', [1, 3], ['a', 'b'], '', 'b'],
  ['none', [0, 0], ['a', 'b'], 'ab', undefined],
])('%s', (_case, [header, footer], children, scrolled, below) => {
  // Empty children stay unwrapped, and a nested array stays one child.
  const draw = (child: unknown): unknown =>
    Array.isArray(child) ? child.map(draw) : child && <Text key={String(child)}>{String(child)}</Text>;
  render(
    <ScreenBody stickyHeaderIndex={header} stickyFooterIndex={footer} testId="scroll" footerTestId="footer">
      {children.map(draw) as never}
    </ScreenBody>,
  );
  expect(parts()).toEqual([children.flat().filter(Boolean).join(''), scrolled, below]);
});
