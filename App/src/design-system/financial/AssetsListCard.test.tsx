import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { TogglePillProps } from '@/design-system/fields/TogglePill';
import { AssetsListCard, type AssetsListCardProps } from './AssetsListCard';

const list = (...names: string[]) => names.map((coinName) => ({ coinName }));
const market = (): AssetsListCardProps => ({
  tabHeader: [{ label: 'New' }, { label: 'Gainers' }, { label: 'Losers' }],
  tabBody: [[], list('Bitcoin', 'Solana'), list('Cosmos')],
});

test('tabs without assets are not offered, and the chosen one stays open until the content changes', () => {
  const [onTabClick, onCtaClick] = [vi.fn(), vi.fn()];
  const props = { onTabClick, onCtaClick, ctaLabel: 'All' };
  const { rerender } = render(<AssetsListCard {...props} {...market()} />);
  expect(screen.getAllByRole('tab').map((tab) => tab.textContent)).toEqual(['Gainers', 'Losers']);
  expect(screen.getByText('Solana')).toBeTruthy();

  fireEvent.click(screen.getByRole('tab', { name: 'Losers' }));
  expect(onTabClick).toHaveBeenCalledWith({ label: 'Losers' });
  fireEvent.click(screen.getByText('All'));
  expect(onCtaClick).toHaveBeenCalledWith(2);

  rerender(<AssetsListCard {...props} {...market()} />);
  expect(screen.getByText('Cosmos')).toBeTruthy();
  rerender(<AssetsListCard {...props} {...market()} tabBody={[list('Kelp'), [], list('Cosmos')]} />);
  expect(screen.getByText('Kelp')).toBeTruthy();
});

test('a toggle without labels is left out, and an asset may be called by a number', () => {
  const tabBody = [[], [{ coinSymbol: 360, coinName: 360 } as object], []];
  render(<AssetsListCard {...market()} tabBody={tabBody} togglePillProps={{} as TogglePillProps} />);
  expect(screen.getAllByText('360')).toHaveLength(2);
});

test('a market without assets draws nothing and is reported once', () => {
  const onError = vi.fn();
  const { rerender } = render(<AssetsListCard tabHeader={[]} tabBody={[]} onError={onError} />);
  rerender(<AssetsListCard tabHeader={[]} tabBody={[]} onError={onError} title="Market" />);
  expect(onError).toHaveBeenCalledOnce();
  expect(screen.queryByText('Market')).toBeNull();
});
