import { act, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { store } from '@/data/store/store';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { Story } from './Story';

test('opening the stories is logged once, and so is leaving them', async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  const event = vi.spyOn(productAnalytics, 'event');
  const events = () => event.mock.calls.map(([, name]) => name).filter((name) => name?.startsWith('Story'));
  const { wrapper, cover } = screenForTest();
  render(<Story />, { wrapper });
  await screen.findByText('Prices at a glance');
  expect(store.getState().localState.storyViewed).toBe(true);
  await waitFor(() => expect(events()).toEqual(['Story Viewed']));
  act(() => cover(true));
  expect(events()).toEqual(['Story Viewed', 'Story Closed']);
});
