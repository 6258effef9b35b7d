import { render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { clearStore } from '@/data/store/store';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { Learn } from './Learn';

beforeEach(async () => {
  installRegistries();
  clearStore();
  await sandbox.reset();
  await signInForTest();
  return () => vi.restoreAllMocks();
});

const viewAll = { eventDetails: { component_name: 'Learn View All' } };

test.each([
  ['a shared link', 'Discover', { id: '113' }],
  ['"View All"', 'Discover', viewAll],
  ['the tab', 'Topics', {}],
])('with the topics on the left, %s opens the side with "%s"', async (_, shown, params) => {
  spoil('getCryptoBytesLayoutV2', (answer: { config: object }) => ({
    ...answer,
    config: { ...answer.config, verticalGestureProps: { initialPage: 1 } },
  }));
  render(<Learn route={{ params }} />, { wrapper: Connected });
  await screen.findByText('What a wallet keeps');
  expect((await screen.findByText(shown)).closest('[inert]')).toBeNull();
});
