import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { entries, setEntries } from '@/data/store/entries';
import { Text } from '@/design-system/basics/Text';
import { install } from '@/sdui/kit/registries';
import { Connected } from '@/testing/screen';
import { TabViewHeaderCustomStyled } from './TabViewHeaderCustomStyled';

const tab = (key: string, type: string) => ({
  key,
  type,
  label: key,
  bodyItems: [{ type: 'text', attributes: { text: `${key} coins` } }],
});

test('a tab opens by a press or on request, the labels follow, and a page is only built when its tab opens', () => {
  install([{ components: { text: () => Text } }]);
  render(<TabViewHeaderCustomStyled tabs={[tab('Spot', 'SPOT'), tab('Boosted', 'BOOST')]} />, {
    wrapper: Connected,
  });
  expect(screen.queryByText('Boosted coins')).toBeNull();

  act(() => setEntries({ activeTabType: 'BOOST' }));
  expect(screen.getByRole('tab', { name: 'Boosted' }).getAttribute('aria-selected')).toBe('true');
  expect(screen.getByText('Boosted coins')).toBeTruthy();
  expect(entries()).toMatchObject({
    activeTabType: '',
    state_is_spot_portfolio_selected: 'secondary',
    state_is_boosted_portfolio_selected: 'primary',
  });

  fireEvent.click(screen.getByRole('tab', { name: 'Spot' }));
  expect(entries()).toMatchObject({ state_is_spot_portfolio_selected: 'primary' });
  act(() => setEntries({ activeTabType: 'NOWHERE' }));
  expect(screen.getByRole('tab', { name: 'Spot' }).getAttribute('aria-selected')).toBe('true');
});
