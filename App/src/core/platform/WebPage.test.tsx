/*
 * Renders the web view component in its two forms and checks what each lets a page do. The plain
 * import gives the iframe form, which is driven with hand-made message and load events, since no
 * real page runs in the frame. The last test loads the phone form by its full file name and reads
 * the props that it hands to a mocked web view.
 */
import { fireEvent, render } from '@testing-library/react';
import type { WebViewProps } from 'react-native-webview';
import { expect, test, vi } from 'vitest';
import { ownSites } from '@/core/config/sites';
import { WebPage } from './WebPage';

const onPhone = vi.hoisted(() => ({ props: {} as WebViewProps }));
// The factory runs before the imports, so the object that it fills has to be hoisted too. Each
// render overwrites the props of the one before.
vi.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    onPhone.props = props;
    return null;
  },
}));

const origin = 'https://a.example';

test('only messages of the page inside count, not those of other windows, nor of a page that hides its origin', () => {
  const onMessage = vi.fn();
  const { container } = render(<WebPage address="https://a.example/" onMessage={onMessage} />);
  const inside = container.querySelector('iframe')?.contentWindow;
  const send = (text: string, from: MessageEventInit) =>
    window.dispatchEvent(
      new MessageEvent('message', { ...from, data: { step: 'message', text, url: `${origin}/` } }),
    );
  send('from elsewhere', { source: window, origin });
  // A sandboxed frame without its origin reports the text "null". This address keeps its origin,
  // so such a sender cannot be the page that was asked for.
  send('from a data address', { source: inside, origin: 'null' });
  send('from the page', { source: inside, origin });
  expect(onMessage.mock.calls).toEqual([['from the page', 'https://a.example/']]);
});

test('a page that sends nothing is reported as unknown, unless it is the one that was asked for', () => {
  const onNavigate = vi.fn();
  const { container } = render(<WebPage address="https://a.example/" onNavigate={onNavigate} />);
  const frame = container.querySelector('iframe')!;
  const start = () =>
    window.dispatchEvent(
      new MessageEvent('message', {
        source: frame.contentWindow,
        origin,
        data: { step: 'start', url: 'https://a.example/' },
      }),
    );
  const told = () => onNavigate.mock.calls.map(([{ url }]) => url);
  // The first load tells nothing, as the address is already known. The second follows a start
  // message, so only the third, with no start before it, gives "about:blank".
  fireEvent.load(frame);
  expect(told()).toEqual([]);
  start();
  fireEvent.load(frame);
  fireEvent.load(frame);
  expect(told()).toEqual(['https://a.example/', 'about:blank']);
});

test('a page begins to load once the browser has measured its frame', () => {
  const loaded: (string | null)[] = [];
  const measure = vi.spyOn(HTMLIFrameElement.prototype, 'getBoundingClientRect');
  measure.mockImplementation(function (this: HTMLIFrameElement) {
    loaded.push(this.getAttribute('src'));
    return new DOMRect();
  });
  const { container } = render(<WebPage address="https://a.example/" />);
  measure.mockRestore();
  // A single null shows that the frame was measured once, while it had no address yet.
  expect(loaded).toEqual([null]);
  expect(container.querySelector('iframe')?.getAttribute('src')).toBe('https://a.example/');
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

test('a script in place of an address shows no page', () => {
  expect(render(<WebPage address="javascript:alert(1)" />).container.innerHTML).toBe('');
});

/**
 * The foreign page below carries this site in its query, which must not earn it the camera.
 */
const own = ownSites()[0]!;
test.each([
  ['a page of the company', { address: `${own}/help` }, own, 'prompt'],
  ['a foreign page', { address: `https://a.example/?${own}` }, own, 'deny'],
  ['a document', { html: '<form></form>' }, own, 'deny'],
  ['an identity check', { html: '<form></form>', isCheck: true }, '*', 'prompt'],
])('on a phone, %s has the camera for %3$s: %4$s', async (_, props, site, camera) => {
  const { WebPage: PhonePage } = await import('./WebPage.tsx');
  render(<PhonePage {...props} />);
  expect(onPhone.props.nativeID?.split(' ')).toContain(site);
  expect(onPhone.props.mediaCapturePermissionGrantType).toBe(camera);
});
