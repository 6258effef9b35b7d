import { act, render } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { Connected } from '@/testing/screen';
import { setEntries } from './entries';
import { mergeField, put } from './put';
import { clearStore, type RootState } from './store';
import { useStore } from './useStore';

beforeEach(clearStore);

test('a component reads the store again only when something that it has read before has changed', () => {
  let [drawn, looks] = [0, 0];
  const Name = () => {
    drawn++;
    const { name, coin } = useStore(({ user }, entry) => {
      looks++;
      return { name: user.userInfo.full_name, coin: entry('coins.btc') };
    });
    return `${name} ${coin}`;
  };
  const page = render(<Name />, { wrapper: Connected });
  act(() => mergeField('user', 'userInfo', { full_name: 'Asha' }));
  act(() => setEntries({ coins: { btc: 5 } }));
  expect(page.container.textContent).toBe('Asha 5');

  const before = [drawn, looks];
  act(() => {
    put('user', { deepLink: { navigation: 'HOME' } });
    setEntries({ coins: { btc: 5, eth: 1 }, other: 1 });
  });
  expect([drawn, looks]).toEqual(before);
  act(() => mergeField('user', 'userInfo', { email: 'asha@example.com' }));
  expect(drawn).toBe(before[0]);
});

test('a slice that leaves its selector fails at once, because nobody would see its fields change', () => {
  const Name = () => useStore(({ user }: RootState) => user).userInfo.full_name;
  expect(() => render(<Name />, { wrapper: Connected })).toThrow('fields');
});
