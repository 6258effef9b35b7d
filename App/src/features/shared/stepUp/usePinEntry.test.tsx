/*
 * Tests `usePinEntry` with two bare pages in a real stack navigator. Keys go through the keypad's
 * own handler into `authPin` in the store, which both pages read, and the mocks record which page
 * took which PIN.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { goBack, navigate, navigationRef } from '@/core/navigation/navigation';
import { store } from '@/data/store/store';
import { handleInputUpdate } from '@/features/auth/keypad';
import { Connected } from '@/testing/screen';
import { usePinEntry } from './usePinEntry';

const Stack = createNativeStackNavigator();
const params = { length: 4, reduxAction: 'authPin', reduxState: 'authReducer.authPin' };
/**
 * `<` stands for the key `cl`, so a test can write its keys as one text.
 */
const type = (keys: string) =>
  act(async () => {
    for (const key of keys) handleInputUpdate({ params }, key === '<' ? 'cl' : key);
  });
const typed = () => store.getState().authReducer.authPin;

const first = vi.fn();
const second = vi.fn();
function First() {
  usePinEntry(first);
  return null;
}
function Second() {
  usePinEntry(second);
  return 'second';
}

beforeEach(async () => {
  // Also removes the implementations, so the navigation or the pending promise of one test does
  // not run in the next.
  vi.resetAllMocks();
  await act(async () => {
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="FIRST" component={First} />
          <Stack.Screen name="SECOND" component={Second} />
        </Stack.Navigator>
      </NavigationContainer>,
      { wrapper: Connected },
    );
  });
});

test('of two PIN pages only the one in front takes the PIN, and no typed digits remain for the other', async () => {
  first.mockImplementation(() => navigate('SECOND'));
  await type('1234');
  await screen.findByText('second');
  expect(typed()).toBe('');
  await type('5678');
  // Leaves an unfinished PIN behind. If going back did not clear it, the 34 typed below would
  // complete 1234 and `first` would be called twice.
  await type('12');
  await act(async () => goBack());
  expect(typed()).toBe('');
  await type('34');
  expect([first.mock.calls, second.mock.calls]).toEqual([[['1234']], [['5678']]]);
});

test('a PIN is checked once, even if the user types on before the answer comes', async () => {
  // Replaced by the `resolve` of the promise once `first` is called, so the test decides when the
  // check ends.
  let answer = () => {};
  first.mockImplementation(() => new Promise<void>((done) => (answer = done)));
  await type('1234');
  await type('5678');
  // Deletes a digit and types another, which could make the entry four digits long again while the
  // first check still runs.
  await type('<9');
  expect(first.mock.calls).toEqual([['1234']]);
  await act(async () => answer());
  expect(typed()).toBe('');
  await type('9999');
  expect(first).toHaveBeenLastCalledWith('9999');
});
