import { render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { spoil } from '@/testing/spoil';

// the user is always near the end of the list
vi.mock('@/core/platform/nearScreen', async (original) => ({
  ...(await original<object>()),
  watchNear: (_: unknown, tell: (isNear: boolean) => void) => {
    const timer = setTimeout(tell, 50, true);
    return () => clearTimeout(timer);
  },
}));
afterEach(() => vi.restoreAllMocks());

const payment = (label: string, i: number) => ({
  type: 'transactionHistoryCard',
  uid: `${i}`,
  attributes: {
    label: `${label} ${i}`,
    icon: 'down_arrow_on_line_positive',
    variant: 'completed',
    dateTime: '1 Jan 26',
    price: '5',
    created_at: 1_800_000_000_000 - i * 3_600_000,
  },
});

test('older payments are added to the list, and are of the kind that it was asked for', async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  interface Asked {
    params: { isFetchMore?: boolean; transactionType: unknown; asset?: string };
  }
  spoil('getWalletHistory', (_, { params }: Asked) => {
    const label = `${params.transactionType} ${params.asset ?? ''}`;
    const places = Array.from({ length: params.isFetchMore ? 5 : 20 }, (_, i) => i);
    return places.map((i) => payment(label, params.isFetchMore ? i + 20 : i));
  });
  const list = {
    type: 'transactionHistory',
    attributes: { asset: 'CRYPTO' },
    dataFetchType: 'DYNAMIC',
    dataFetchDetails: { query: 'getWalletHistory', params: { quantity: 20, transactionType: ['deposits'] } },
  } as const;
  render(<LayoutNodes nodes={[list]} route={{}} />, { wrapper: Connected });
  await screen.findByText('deposits CRYPTO 24');
  expect(screen.getByText('deposits 0')).toBeTruthy();
});
