import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import type { AnimationHandle } from './Animation';

vi.unmock('@/core/platform/Animation');
const animation = { addEventListener() {}, setSpeed: vi.fn(), goToAndPlay: vi.fn(), destroy: vi.fn() };
const loadAnimation = vi.hoisted(() => vi.fn());
vi.mock('lottie-web/build/player/lottie_light', () => ({ default: { loadAnimation } }));

test('an animation that is told to play before its player is there plays when that has come', async () => {
  loadAnimation.mockReturnValue(animation);
  const { Animation } = await import('./Animation');
  const ref = createRef<AnimationHandle>();
  const { unmount } = render(<Animation ref={ref} source={{}} speed={2} />);
  ref.current?.play();
  expect(loadAnimation).not.toHaveBeenCalled();
  await act(() => vi.waitFor(() => expect(loadAnimation).toHaveBeenCalled()));
  expect(loadAnimation.mock.calls[0]?.[0]).toMatchObject({ autoplay: true });
  expect(animation.setSpeed).toHaveBeenCalledWith(2);
  ref.current?.play();
  expect(animation.goToAndPlay).toHaveBeenCalledWith(0, true);
  unmount();
  expect(animation.destroy).toHaveBeenCalledOnce();
});
