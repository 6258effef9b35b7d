import { act, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { handleLogout } from '@/data/session/session';
import { ScreenContext } from '@/sdui/core/nodeContext';
import { renderNode } from '@/sdui/core/renderNode';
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
afterEach(() => {
  vi.restoreAllMocks();
  return act(handleLogout);
});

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

const listOf = (...transactionType: string[]) =>
  ({
    type: 'transactionHistory',
    attributes: { asset: 'CRYPTO' },
    dataFetchType: 'DYNAMIC',
    dataFetchDetails: { query: 'getWalletHistory', params: { quantity: 20, transactionType } },
  }) as const;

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
  render(<LayoutNodes nodes={[listOf('deposits')]} route={{}} />, { wrapper: Connected });
  await screen.findByText('deposits CRYPTO 24');
  expect(screen.getByText('deposits 0')).toBeTruthy();
});

test.each([
  ['of another kind', { kind: 'withdrawals' }],
  ['with a new payment', { refresh: true }],
])(
  'older payments do not get into a list %s that has come meanwhile, which loads its own',
  async (_, next) => {
    installRegistries();
    await sandbox.reset();
    await signInForTest();
    let newest = 1;
    const asked = vi.fn();
    spoil(
      'getWalletHistory',
      (_, { params }: { params: { fetchAfter?: number; transactionType: unknown } }) => {
        asked(params);
        const { created_at } = payment('', 0).attributes;
        const first = params.fetchAfter ? (created_at - params.fetchAfter) / 3_600_000 + 1 : newest;
        const count = Math.min(20, 31 - first);
        return Array.from({ length: count }, (_, i) => payment(String(params.transactionType), first + i));
      },
    );
    const release = sandbox.hold('isFetchMore');
    const page = ({ kind = 'deposits', refresh = false }) => (
      <ScreenContext value={{ route: {}, refresh }}>{renderNode(listOf(kind), 'list')}</ScreenContext>
    );
    const { rerender } = render(page({}), { wrapper: Connected });
    await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(2));
    newest = 0;
    rerender(page(next));
    const { kind = 'deposits' } = next as { kind?: string };
    await screen.findByText(`${kind} 0`);
    release();
    await screen.findByText(`${kind} 30`);
    const shown = screen.getAllByText(/^(deposits|withdrawals) \d+$/).map(({ textContent }) => textContent);
    expect(shown).toEqual(Array.from({ length: 31 }, (_, i) => `${kind} ${i}`));
  },
);

test('older payments come although the user has refreshed the list while a slow part of it was loading', async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  let newest = 1;
  const { created_at } = payment('', 0).attributes;
  spoil('getWalletHistory', (_, { params }: { params: { fetchAfter?: number } }) => {
    const first = params.fetchAfter ? (created_at - params.fetchAfter) / 3_600_000 + 1 : newest;
    return Array.from({ length: Math.min(20, 61 - first) }, (_, i) => payment('paid', first + i));
  });
  // only the part after payment 20 is slow: the refreshed list ends with payment 19
  const release = sandbox.hold(String(created_at - 20 * 3_600_000));
  const page = (refresh: boolean) => (
    <ScreenContext value={{ route: {}, refresh }}>{renderNode(listOf('deposits'), 'list')}</ScreenContext>
  );
  const { rerender } = render(page(false), { wrapper: Connected });
  await screen.findByText('paid 20');
  await act(() => sleep(300));
  newest = 0;
  rerender(page(true));
  await screen.findByText('paid 0');
  await act(() => sleep(500));
  release();
  await screen.findByText('paid 60');
});
