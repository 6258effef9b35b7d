/*
 * Checks who may close a screen that has a back handler: the back button of the browser only calls
 * the handler, while the app's own navigation leaves directly. Each test opens ORDER above HOME in
 * a real navigator that is linked to the address, then reads the open screens with `openNames`.
 * The tests share one browser history and one `navigationRef`, so the address is set back before
 * each of them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { goBack, navigate, navigationRef, replace } from '@/core/navigation/navigation';
import { openNames } from '@/testing/navigation';
import { CustomViewHOC } from './CustomViewHOC';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** Opens an order screen on top of the home screen, in a browser. */
async function open(onBackHandler?: () => unknown) {
  // Created once for each call of `open`, so it holds the handler of this test and stays the same
  // component while the navigator renders again.
  const Order = () => <CustomViewHOC onBackHandler={onBackHandler} />;
  render(
    <NavigationContainer
      ref={navigationRef}
      linking={{ prefixes: [], config: { screens: { HOME: 'HOME', ORDER: 'ORDER', RESULT: 'RESULT' } } }}
    >
      <Stack.Navigator initialRouteName="HOME">
        <Stack.Screen name="HOME" component={Nothing} />
        <Stack.Screen name="ORDER" component={Order} />
        <Stack.Screen name="RESULT" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The navigator must have opened HOME before `navigate` has a stack to add to.
  await waitFor(() => expect(openNames()).toEqual(['HOME']));
  await act(async () => navigate('ORDER'));
}
const pressBack = async () => {
  await act(async () => {
    history.back();
    // `history.back()` returns before the browser has moved, so a listener added after it still
    // hears the event.
    await new Promise((done) => addEventListener('popstate', done, { once: true }));
  });
};

beforeEach(async () => {
  // the browser applies the history changes of the last test a little later
  await new Promise((done) => setTimeout(done, 100));
  history.replaceState(null, '', '/HOME');
});

test('without a back handler, the back button of the browser leaves a screen', async () => {
  await open();
  await pressBack();
  await waitFor(() => expect(openNames()).toEqual(['HOME']));
});

test('with a back handler, a screen stays open each time until the handler leaves it', async () => {
  const onBackHandler = vi.fn();
  await open(onBackHandler);
  for (const times of [1, 2]) {
    await pressBack();
    expect(onBackHandler).toHaveBeenCalledTimes(times);
    // the address in the browser is restored as well
    await waitFor(() => expect(location.pathname).toBe('/ORDER'));
  }
  expect(openNames()).toEqual(['HOME', 'ORDER']);
  // Leaves after an await, so the guard must also let go when the handler works asynchronously.
  onBackHandler.mockImplementation(async () => {
    await null;
    goBack();
  });
  await pressBack();
  expect(openNames()).toEqual(['HOME']);
});

test('the app itself can leave such a screen at any time', async () => {
  const onBackHandler = vi.fn();
  await open(onBackHandler);
  act(() => replace('RESULT'));
  expect(openNames()).toEqual(['HOME', 'RESULT']);
  // Puts ORDER above RESULT, so going back must end at RESULT again.
  act(() => navigate('ORDER'));
  act(() => goBack());
  expect(openNames()).toEqual(['HOME', 'RESULT']);
  expect(onBackHandler).not.toHaveBeenCalled();
});
