/*
 * Checks how the paragraph turns written links into pressable ones, and how it shortens and
 * reopens. The tests look at the rendered text and roles only, so the splitting and cutting are
 * covered through the component.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ParagraphWithLinks } from './ParagraphWithLinks';

// Single quotes and href as the sole attribute are required; the last two rows show that other
// spellings stay visible as plain text.
test.each([
  ["See <a href='https://a.b'>our terms</a>.", 'See our terms.', ['our terms']],
  ["<a  href='x'>One</a><a href='y'>Two</a>", 'OneTwo', ['One', 'Two']],
  ['<a href="x">double quotes</a>', '<a href="x">double quotes</a>', []],
  ["<a href='x' class='y'>more</a>", "<a href='x' class='y'>more</a>", []],
])('%s reads %s', (paragraph, text, links) => {
  const { container } = render(<ParagraphWithLinks>{paragraph}</ParagraphWithLinks>);
  expect(container.textContent).toBe(text);
  expect(screen.queryAllByRole('link').map((link) => link.textContent)).toEqual(links);
});

test('a long paragraph is shortened without breaking a link or an emoji, and can be opened', () => {
  const onClick = vi.fn();
  const { container } = render(
    <ParagraphWithLinks isReadMore maxChars={6} onClick={onClick}>
      {"Ask <a href='https://a.b'>👩us</a> at any time"}
    </ParagraphWithLinks>,
  );
  // "Ask " uses four of the six characters, and the emoji counts as one, so "u" is the last that
  // fits.
  expect(container.textContent).toBe('Ask 👩u... Read more');
  fireEvent.click(screen.getByText('👩u'));
  // A shortened link still reports its full address.
  expect(onClick).toHaveBeenCalledWith('https://a.b');
  fireEvent.click(screen.getByText(/Read more/));
  expect(container.textContent).toBe('Ask 👩us at any time Read less');
});
