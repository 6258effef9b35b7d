import { afterEach, expect, test, vi } from 'vitest';
import { shareText, whatsAppLink } from './share';

const text = 'Join me: https://app.example/r?code=A&from=7#now';

afterEach(() => {
  Reflect.deleteProperty(navigator, 'share');
  Reflect.deleteProperty(navigator, 'clipboard');
});
const provide = (name: 'share' | 'clipboard', value: unknown) =>
  Object.defineProperty(navigator, name, { value, configurable: true });

test('a text is copied whole where nothing can share it, and the result says so', async () => {
  const writeText = vi.fn(async () => {});
  provide('clipboard', { writeText });
  expect(await shareText(text)).toBe('copied');
  expect(writeText).toHaveBeenCalledWith(text);
});

test('a closed share sheet copies nothing', async () => {
  const writeText = vi.fn(async () => {});
  provide('clipboard', { writeText });
  provide('share', async () => {
    throw new DOMException('closed', 'AbortError');
  });
  expect(await shareText(text)).toBe('dismissed');
  expect(writeText).not.toHaveBeenCalled();
});

test('a message to WhatsApp keeps the link inside it', () => {
  const link = new URL(whatsAppLink(text, '919820011001'));
  expect([link.searchParams.get('text'), link.searchParams.get('phone')]).toEqual([text, '919820011001']);
});
