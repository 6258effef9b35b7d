import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { WebPage } from './WebPage';

test('only the page inside is heard, not other windows', () => {
  const onMessage = vi.fn();
  const { container } = render(<WebPage address="https://a.example/" onMessage={onMessage} />);
  const send = (source: Window | null | undefined, text: string) =>
    window.dispatchEvent(new MessageEvent('message', { source, data: { step: 'message', text } }));
  send(window, 'from elsewhere');
  send(container.querySelector('iframe')?.contentWindow, 'from the page');
  expect(onMessage.mock.calls).toEqual([['from the page']]);
});

test.each([
  ['https://a.example/', true],
  [`${window.location.origin}/help`, false],
])('the page %s keeps its origin: %s', (address, keeps) => {
  const { container } = render(<WebPage address={address} />);
  expect(container.querySelector('iframe')?.getAttribute('sandbox')?.includes('allow-same-origin')).toBe(
    keeps,
  );
});

test('a script is no address', () => {
  expect(render(<WebPage address="javascript:alert(1)" />).container.innerHTML).toBe('');
});
