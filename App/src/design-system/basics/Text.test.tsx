import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Link } from './Link';
import { Text } from './Text';

const excerpt = { wrap: true, isReadMore: true, maxCharacter: 4 };

test.each([
  ['0', { children: 0 }],
  ['', { children: '' }],
  ['Total 12', { children: ['Total ', <b key="sum">12</b>] }],
  ['Go 👩... Read More', { ...excerpt, children: 'Go 👩‍🚀 now' }],
  ['Go Read More', { ...excerpt, children: 'Go' }],
  ['Going on', { ...excerpt, wrap: false, children: 'Going on' }],
])('a text reads "%s"', (words, props) => {
  expect(render(<Text {...props} />).container.textContent).toBe(words);
});

test('words in header sizes are headings, amounts and initials are not, and others only with renderAs', () => {
  render(
    <>
      <Text variant="header3">Portfolio</Text>
      <Text variant="header3">A PIN for your card</Text>
      <Text variant="header3">₹5,000</Text>
      <Text variant="header3">M</Text>
      <Text renderAs="h3">Holdings</Text>
      <Text>Gold</Text>
    </>,
  );
  expect(screen.getAllByRole('heading').map(({ tagName }) => tagName)).toEqual(['H2', 'H2', 'H3']);
});

test('pressing a link does not press the text around it, by keyboard neither', () => {
  const [onText, onLink] = [vi.fn(), vi.fn()];
  render(
    <Text onClick={onText}>
      By going on you accept the <Link onClick={onLink}>terms</Link>
    </Text>,
  );
  const link = screen.getByRole('link');
  fireEvent.click(link);
  fireEvent.keyDown(link, { key: 'Enter' });
  expect(onLink).toHaveBeenCalledTimes(2);
  expect(onText).not.toHaveBeenCalled();
});
