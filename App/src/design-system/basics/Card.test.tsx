/*
 * Checks the card's look in two ways: surfaceStyle is called directly with a table of properties,
 * and Card is rendered to compare its plain and pressable forms.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { surfaceStyle } from '@/design-system/theme/surfaceStyle';
import { Card } from './Card';

// The opacity is appended to the colour as two hex digits. A border colour alone brings a width of
// 1, while '2px' is read as 2. A width of 0 is kept for the whole border, but becomes 1 for a
// coloured bottom edge.
test.each([
  [{ color: 'black02', colorOpacity: '80' }, { backgroundColor: '#32354280' }],
  [{ color: 'constructor' }, { backgroundColor: undefined }],
  [{ borderColor: 'grey' }, { borderWidth: 1, borderColor: '#494B57FF' }],
  [{ borderColor: 'grey', borderWidth: '2px' }, { borderWidth: 2 }],
  [{ borderColor: 'grey', borderWidth: 0 }, { borderWidth: 0 }],
  [
    { borderBottomColor: 'grey', borderBottomWidth: 0 },
    { borderBottomWidth: 1, borderBottomColor: '#494B57' },
  ],
  [{ borderTopWidth: 3 }, { borderTopWidth: undefined }],
  [
    { radius: 'lg', hasTopRadius: false },
    { borderTopLeftRadius: 0, borderBottomRightRadius: 16 },
  ],
  [{}, { borderTopLeftRadius: 12, borderWidth: undefined }],
])('%o looks like %o', (surface, look) => {
  expect(surfaceStyle(surface as object, 'dark')).toMatchObject(
    Object.fromEntries(Object.entries(look).filter(([, value]) => value !== undefined)),
  );
});

test('a card that can be pressed has the same place and size as a plain one', () => {
  const onClick = vi.fn();
  const layout = { width: '50%', ml: '2b', flexGrow: 1, alignSelf: 'center' } as const;
  render(
    <>
      <Card {...layout} testId="plain" />
      <Card {...layout} testId="pressable" accessibilityLabel="Gold" onClick={onClick} />
    </>,
  );
  const [plain, pressable] = [screen.getByTestId('plain'), screen.getByRole('button', { name: 'Gold' })];
  // The two cards are compared with each other and not with fixed numbers, so the spacing scale
  // can change without breaking this test.
  for (const property of ['width', 'marginLeft', 'flexGrow', 'alignSelf'] as const)
    expect(getComputedStyle(pressable)[property]).toBe(getComputedStyle(plain)[property]);
  fireEvent.click(pressable);
  expect(onClick).toHaveBeenCalledOnce();
});
