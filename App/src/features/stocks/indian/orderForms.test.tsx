/*
 * Opens order forms in the whole signed-in app, one above the other, and checks that each keeps
 * its own input and price.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { goBack, push } from '@/core/navigation/navigation';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, signInAs } from '@/testing/sandbox';

beforeEach(() => sandbox.reset());

/** The page in front, once it shows these words. */
async function pageWith(words: string | RegExp) {
  // Pages below stay mounted, so the words may occur more than once, and the last `main` is the
  // page in front.
  await screen.findAllByText(words);
  return within(screen.getAllByRole('main').at(-1)!);
}
const open = (symbol: string) =>
  act(() => push('DYNAMIC', { pageName: 'IE_TRADE', symbol, tradeType: 'Buy' }));

test('a form for another share above the check of an order begins empty, and both keep their own price', async () => {
  await openAppSignedIn(() => signInAs('9876543212'));
  open('RELIANCE');
  const form = await pageWith('Buy Reliance');
  fireEvent.change(form.getByRole('textbox'), { target: { value: '2' } });
  await act(async () => fireEvent.click(form.getByText('Check your order')));
  await pageWith(/^Buy for about ₹5,/);

  // Pushed without going back, so the check of the Reliance order is still mounted below.
  open('INFY');
  const other = await pageWith('Buy Infosys');
  expect(other.getByRole('textbox')).toHaveProperty('value', '');
  other.getByText(/^₹1,\d{3}\.\d\d$/);
  act(() => goBack());
  // Two shares of Reliance still give a total in the five thousands, untouched by the Infosys
  // form.
  await pageWith(/^Buy for about ₹5,/);
});
