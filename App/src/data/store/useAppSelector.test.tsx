import { act, render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Connected } from '@/testing/screen';
import { store } from './store';
import { useAppSelector } from './useAppSelector';
import { setDeepLink, setUserInfo } from './user';

test('draws again only for what was selected, even when that is a new record each time', () => {
  let drawn = 0;
  const Name = () => {
    drawn++;
    const { name } = useAppSelector(({ user, settings }) => ({
      name: user.userInfo.full_name,
      theme: settings.theme,
    }));
    return name;
  };
  const page = render(<Name />, { wrapper: Connected });
  act(() => void store.dispatch(setUserInfo({ full_name: 'Asha' })));
  expect(page.container.textContent).toBe('Asha');
  const before = drawn;
  act(() => void store.dispatch(setDeepLink({ navigation: 'HOME' })));
  expect(drawn).toBe(before);
});
