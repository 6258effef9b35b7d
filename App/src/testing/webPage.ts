import { act, screen } from '@testing-library/react';

/** Makes the web page that the app shows tell where it is now. */
export async function pageTells(url: string, step: 'start' | 'load' = 'start') {
  const { contentWindow: source } = await screen.findByTitle<HTMLIFrameElement>('page');
  const message = new MessageEvent('message', { source, origin: new URL(url).origin, data: { step, url } });
  act(() => void window.dispatchEvent(message));
}
