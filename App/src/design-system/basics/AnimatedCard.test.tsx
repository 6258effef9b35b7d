import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { AnimatedCard } from './AnimatedCard';

test('a card fades in when its value appears, reports that, and fades out when the value is gone', async () => {
  let state = { offer: '' };
  let changed = () => {};
  const live = new LiveState({
    getState: () => state,
    subscribe: (listener) => {
      changed = listener;
      return () => {};
    },
  });
  const put = (offer: string) => {
    state = { offer };
    changed();
  };
  const onAnimationFinish = vi.fn();
  render(
    <LiveContext value={live}>
      <AnimatedCard displayStateKey="offer" duration={50} opacity={0.5} onAnimationFinish={onAnimationFinish}>
        <Text>Gold</Text>
      </AnimatedCard>
    </LiveContext>,
  );
  const opacity = () => screen.getByText('Gold').closest<HTMLElement>('[style*=scale]')?.style.opacity;
  const isUsable = () => screen.getByText('Gold').closest('[inert]') === null;
  expect([opacity(), isUsable()]).toEqual(['0', false]);
  // the first call comes after the time that fading out would take, although this card stays
  await waitFor(() => expect(onAnimationFinish).toHaveBeenCalledTimes(1));
  put('Gold');
  await waitFor(() => expect([opacity(), onAnimationFinish.mock.calls.length]).toEqual(['0.5', 2]));
  expect(isUsable()).toBe(true);
  put('');
  await waitFor(() => expect([opacity(), isUsable()]).toEqual(['0', false]));
  expect(onAnimationFinish).toHaveBeenCalledTimes(2);
});
