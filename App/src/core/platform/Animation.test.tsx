import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { screenForTest } from '@/testing/screen';
import type { AnimationHandle } from './Animation';

vi.unmock('@/core/platform/Animation');
const loadAnimation = vi.hoisted(() => vi.fn());
vi.mock('lottie-web/build/player/lottie_light', () => ({ default: { loadAnimation } }));

/** The player's own animation, whose events the test sends. */
function playerForTest() {
  const heard: Record<string, () => void> = {};
  const animation = {
    addEventListener: (name: string, tell: () => void) => {
      heard[name] = tell;
    },
    setSpeed: vi.fn(),
    goToAndPlay: vi.fn(),
    play: vi.fn(),
    pause: vi.fn(),
    destroy: vi.fn(),
  };
  loadAnimation.mockReset().mockReturnValue(animation);
  return { animation, heard, isThere: () => act(() => vi.waitFor(() => expect(loadAnimation).toBeCalled())) };
}

test('an animation that is told to play before its player has loaded plays afterwards', async () => {
  const { animation, isThere } = playerForTest();
  const { Animation } = await import('./Animation');
  const ref = createRef<AnimationHandle>();
  const { unmount } = render(<Animation ref={ref} source={{}} speed={2} />);
  ref.current?.play();
  expect(loadAnimation).not.toHaveBeenCalled();
  await isThere();
  expect(loadAnimation.mock.calls[0]?.[0]).toMatchObject({ autoplay: true });
  expect(animation.setSpeed).toHaveBeenCalledWith(2);
  ref.current?.play();
  expect(animation.goToAndPlay).toHaveBeenCalledWith(0, true);
  unmount();
  expect(animation.destroy).toHaveBeenCalledOnce();
});

test('an animation rests while its screen is covered, and does not start again once it has ended', async () => {
  const { animation, heard, isThere } = playerForTest();
  const { Animation } = await import('./Animation');
  const { wrapper, cover } = screenForTest();
  render(<Animation source={{}} autoPlay loop={false} />, { wrapper });
  await isThere();
  cover(true);
  expect(animation.pause).toHaveBeenCalledOnce();
  cover(false);
  expect(animation.play).toHaveBeenCalledOnce();
  heard.complete?.();
  cover(true);
  cover(false);
  expect(animation.play).toHaveBeenCalledOnce();
});

test('an animation that cannot be fetched counts as ended, and is reported once', async () => {
  const { heard, isThere } = playerForTest();
  const report = vi.spyOn(console, 'warn').mockReturnValue();
  const { Animation } = await import('./Animation');
  const ended = vi.fn();
  render(<Animation source={{ uri: 'https://host.test/intro.json' }} autoPlay onEnd={ended} />);
  await isThere();
  heard.data_failed?.();
  heard.error?.();
  expect(ended).toHaveBeenCalledOnce();
  expect(String(report.mock.calls)).toContain('Unable to fetch lottie file https://host.test/intro.json');
});
