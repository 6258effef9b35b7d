/*
 * Renders the card with one letter per child, so that the page text shows which children are drawn
 * and in what order. A table covers the split into header, body and footer, and two more tests
 * cover presses on the header and the chevron.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { CollapsibleCard, type CollapsibleCardProps } from './CollapsibleCard';

const draw = (letters: string, props: CollapsibleCardProps) =>
  render(
    <CollapsibleCard {...props}>
      {[...letters].map((letter) => (
        <Text key={letter}>{letter}</Text>
      ))}
    </CollapsibleCard>,
  );
const shown = () => document.body.textContent;

// In the second row the body ends at max(2, 4 − 1) = 3, which leaves "c" to open. With
// `footerIndex: 5` it ends at max(1, 2 − 5) = 1, so the footer takes "b" and nothing is left to
// open.
test.each<[string, CollapsibleCardProps, closed: string, open: string]>([
  ['ab', {}, 'a', 'ab'],
  ['abcd', { headerIndex: 2, footerIndex: 1 }, 'abd', 'abcd'],
  ['ab', { headerIndex: 0 }, 'a', 'ab'],
  ['ab', { headerIndex: 1, footerIndex: 5 }, 'ab', 'ab'],
  // drawn from the lower edge upwards
  ['abcd', { variant: 'secondary', footerIndex: 1 }, 'da', 'dcba'],
])('"%s" with %o', (letters, props, closed, open) => {
  // Without the animation a closed body is not mounted, so its text is missing from the page.
  draw(letters, { ...props, animationRequired: false });
  expect(shown()).toBe(closed);
  fireEvent.click(screen.getByLabelText('Open'));
  expect(shown()).toBe(open);
});

test('a press on any part of the header reports the state before it', () => {
  const onToggle = vi.fn();
  draw('ab', { onToggle });
  fireEvent.click(screen.getByText('a'));
  expect(shown()).toBe('ab');
  // The chevron lies inside the pressable header, yet one press on it must give one call.
  fireEvent.click(screen.getByLabelText('Close'));
  expect(onToggle.mock.calls).toEqual([['closed'], ['opened']]);
});

test('a card with a disabled header only opens by its chevron', () => {
  draw('ab', { disableHeaderClick: true, animationRequired: false });
  fireEvent.click(screen.getByText('a'));
  expect(shown()).toBe('a');
  fireEvent.click(screen.getByLabelText('Open'));
  expect(shown()).toBe('ab');
});
