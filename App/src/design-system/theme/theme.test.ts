/*
 * Checks the built themes: labels against their fills, a lookup that must find nothing, and the
 * digits that `fade` appends.
 */
import { expect, test } from 'vitest';
import { contrast } from '@/testing/contrast';
import { fade, themes } from './theme';

test.each(['dark', 'light'] as const)('every label can be read in the %s theme', (name) => {
  const { button, pill, badge, screen } = themes[name];
  const looks = [
    ...[button, pill].flatMap((table) =>
      Object.entries(table).flatMap(([variant, states]) =>
        Object.entries(states).map(([state, look]) => [`${variant} ${state}`, look] as const),
      ),
    ),
    ...Object.entries(badge),
  ];
  const faint = looks
    .filter(([look, { text, fill }]) => {
      // The whole name is matched, so the pill variant "disabled" gets the lower limit in each of
      // its states.
      const least = /disabled|pressed/.test(look) ? 1.6 : 2;
      return contrast(text, fill === 'transparent' ? screen.black01 : fill) < least;
    })
    .map(([look]) => look);
  // 8 buttons and 13 pills with 4 states each, plus 28 badges, make 112. An emptied table would
  // otherwise pass unnoticed.
  expect(looks.length).toBeGreaterThan(100);
  expect(faint).toEqual([]);
});

test('a made-up colour name finds nothing', () => {
  expect(themes.dark.card['constructor' as 'white']).toBeUndefined();
});

// 50 percent is 127.5, rounded to 128, which is 80 in hex; 4 percent rounds to 10, padded to 0a.
test.each([
  ['#121319', 50, '#12131980'],
  ['#121319', 4, '#1213190a'],
  ['#121319', 'CC', '#121319CC'],
  ['#121319', '50%', '#121319'],
  ['transparent', 50, 'transparent'],
])('%s faded by %s is %s', (colour, alpha, faded) => {
  expect(fade(colour, alpha)).toBe(faded);
});
