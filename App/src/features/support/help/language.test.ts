import { expect, test } from 'vitest';
import { recorded } from '@/core/platform/vendors/recorded';
import { entries } from '@/data/store/entries';
import { handleLanguageChange } from './language';

test('a language is chosen for the help topics, and logged', () => {
  const eventDetails = { component_name: 'Card', event_name: 'Pressed' };
  handleLanguageChange({ params: { eventDetails } }, 'hi');
  expect(entries().supportTopicsLang).toBe('hi');
  expect(recorded('analytics').at(-1)?.args.slice(1, 3)).toEqual([
    'Card',
    { eventName: 'Pressed', language: 'hi' },
  ]);
});
