/*
 * Presses, wipes and rerenders the quiz, asset, follow and scratch cards, then compares or counts
 * the calls their callbacks received. The accessible names double as a check of state, since a
 * button is looked up by a name such as `Polkadot, Selected`. The two tests that request a prize
 * share `wipe`, which plays one whole stroke of a pointer from press to release.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Image, Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { onlyEntries } from '@/testing/entries';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';
import { FollowAsset } from './FollowAsset';
import { GamificationCard } from './GamificationCard';
import { IeQuizCard } from './IeQuizCard';
import { QuizPollOption } from './QuizPollOption';
import { ScratchCard } from './ScratchCard';

// The middle answer has no `src`, yet it keeps its place in the count: Polkadot is reported as 2,
// its index in the full list. The stored entry is the text `7` while the id is the number 7, and
// the name still says Attempted. Taking the choice back reports nothing, so three presses on
// Polkadot give two calls of `chosen`.
test('a quiz reports the chosen answer, and then clears the choice', async () => {
  onlyEntries({ tried: ['7'] });
  const answers = [
    { name: 'Bitcoin', src: 'btc.svg' },
    { name: 'Hidden' },
    { id: 7, name: 'Polkadot', src: 'dot.svg' },
  ];
  const [chosen, sent] = [vi.fn(), vi.fn()];
  render(
    <IeQuizCard
      assetData={answers}
      ctaLabel="Submit"
      attemptedStateKey="localState.componentState.tried"
      onCardClick={chosen}
      onCTAClick={sent}
    />,
    { wrapper: Connected },
  );
  // Accepts the native attribute as well as `aria-disabled`, and looks the button up afresh at
  // each call.
  const isReady = () =>
    !screen.getByRole('button', { name: 'Submit' }).matches(':disabled,[aria-disabled=true]');
  expect(isReady()).toBe(false);
  await press('Polkadot, Attempted');
  expect(isReady()).toBe(true);
  await press('Polkadot, Selected, Attempted');
  expect(isReady()).toBe(false);
  await press('Polkadot, Attempted');
  await press('Submit');
  expect(isReady()).toBe(false);
  expect(chosen.mock.calls).toEqual([[2], [2]]);
  expect(sent.mock.calls).toEqual([[answers[2]]]);
});

// The options stay mounted side by side, so one query reads their names in the order of the list.
// A share of 33.3333 is read as 33.3% and 0 still as 0%, while a share that is no number adds
// nothing. In a poll `isCorrect` is not read out.
test('an answer is read out with what is known about it', () => {
  const options = [
    {},
    { isSelected: true },
    { isCorrect: true },
    { isSelected: true, isCorrect: false },
    { variant: 'poll', votePercentage: 0 },
    { variant: 'poll', votePercentage: 33.3333 },
    { variant: 'poll', isCorrect: true },
    { variant: 'poll', votePercentage: 'unknown' },
  ] as const;
  for (const option of options)
    render(<QuizPollOption label="Yes" value={1} onClick={vi.fn()} {...(option as object)} />);
  expect(screen.getAllByRole('button').map((option) => option.getAttribute('aria-label'))).toEqual([
    'Yes',
    'Yes Selected',
    'Yes Right answer',
    'Yes Selected, Wrong answer',
    'Yes 0%',
    'Yes 33.3%',
    'Yes',
    'Yes',
  ]);
});

test('a second press undoes the pick of an asset', async () => {
  const assets = ['Bitcoin', 'Polkadot'].map((name) => ({ name, logoSrc: `${name}.svg`, id: name.length }));
  const picked = vi.fn();
  render(<GamificationCard companyIconSrc="game.png" assetData={assets} onAssetClick={picked} />);
  await press('Polkadot');
  await press('Polkadot, Selected');
  await press('Bitcoin');
  // Taking back the pick is reported as an empty text instead of an asset.
  expect(picked.mock.calls).toEqual([[assets[1]], [''], [assets[0]]]);
});

test('coins to follow are reported in the order of the choice, and a new list starts with none', () => {
  const coins = Array.from({ length: 20 }, (_, i) => ({ name: `Coin ${i}`, icon: `${i}.svg` }));
  const told = vi.fn();
  const list = (iconsData: typeof coins) => (
    <FollowAsset title="Follow" iconsData={iconsData} selectedCoins={told} />
  );
  const { rerender } = render(list(coins));
  expect(screen.getAllByRole('checkbox')).toHaveLength(18);
  for (const i of [5, 2, 5]) fireEvent.click(screen.getByRole('checkbox', { name: `Coin ${i}` }));
  // The first, empty report comes from mounting, before any press. The second press on coin 5
  // removes it and leaves 2 in place.
  expect(told.mock.calls.flat()).toEqual([[], [5], [5, 2], [2]]);
  // Copies with equal contents bring no fresh report, so a parent may build the array anew at each
  // render.
  rerender(list(coins.map((coin) => ({ ...coin }))));
  expect(told).toHaveBeenCalledTimes(4);
  rerender(list(coins.slice(1)));
  expect(told).toHaveBeenLastCalledWith([]);
});

/** Wipes from the left edge over these places. */
async function wipe(...places: number[]) {
  const cover = document.querySelector('svg')!.parentElement!;
  const at = (clientX: number) => ({ clientX, clientY: 0, pointerId: 1, pointerType: 'mouse', button: 0 });
  // An async `act` lets the updates and promises set off by one event settle before the next event
  // is sent.
  await act(async () => void fireEvent.pointerDown(cover, at(0)));
  for (const place of places) await act(async () => void fireEvent.pointerMove(cover, at(place)));
  // Without places the stroke is a mere touch at 0, released where it began.
  await act(async () => void fireEvent.pointerUp(cover, at(places.at(-1) ?? 0)));
}

test('a prize whose request fails is requested again at each touch, and also by keyboard', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const claim = vi.fn(async () => {
    throw new Error('offline');
  });
  const card = (redeemed: boolean) => (
    <ScratchCard height={20} redeemed={redeemed} onScratchDone={claim}>
      <Text>₹50</Text>
    </ScratchCard>
  );
  const { rerender } = render(card(false));
  // A stroke up to 100 does not request the prize yet; the next one, up to 280, does.
  await wipe(60, 100);
  expect(claim).toHaveBeenCalledTimes(0);
  await wipe(160, 200, 240, 280);
  expect(claim).toHaveBeenCalledTimes(1);
  // After a failed request a touch without any movement is enough to ask again.
  await wipe();
  expect(claim).toHaveBeenCalledTimes(2);
  await press(/Scratch card/);
  expect(claim).toHaveBeenCalledTimes(3);

  rerender(card(true));
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText('₹50')).toBeTruthy();
});

test('a prize that was given is not requested again, although its cover is still there', async () => {
  const claim = vi.fn(async () => {});
  render(<ScratchCard height={20} onScratchDone={claim} />);
  await wipe(60, 100, 160, 200, 240, 280);
  await wipe(60);
  // Finding the button by its name shows that the cover is still there after the prize was given.
  await press(/Scratch card/);
  expect(claim).toHaveBeenCalledTimes(1);
});

test('a cover that cannot be loaded leaves a plain colour, not the symbol for a broken picture', async () => {
  vi.spyOn(Image, 'prefetch').mockImplementation(async (address) => {
    if (address === 'gone.png') throw new Error('404');
    return true;
  });
  const { rerender } = render(<ScratchCard scratchCardImage="cover.png" />);
  // Seeing the first picture drawn makes the later absence a result of the failed load.
  await waitFor(() => expect(document.querySelector('svg image')).toBeTruthy());
  await act(async () => rerender(<ScratchCard scratchCardImage="gone.png" />));
  expect(document.querySelector('svg image')).toBeNull();
});
