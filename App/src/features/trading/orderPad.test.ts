/*
 * Runs the layout action that opens the order form and reads the resulting route, with the
 * registries installed first so that the action is found by its name.
 */
import { beforeEach, expect, test } from 'vitest';
import { currentRoute } from '@/core/navigation/navigation';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';

installRegistries();
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});

test('"Buy" opens the form of the coin that its layout names, also if only the query has it', async () => {
  openScreens('HOME');
  // The coin stands only in the variables, next to personal data.
  const variables = { page: 'TRADE_FORM_V2', params: { symbol: 'eth', userInfo: { name: 'Asha' } } };
  const params = { pageName: 'TRADE_FORM_V2', mode: 'BUY', variables };
  await runAction('handleBuySellOrderPadNavigation', { page: 'DYNAMIC', params });
  expect(currentRoute()).toMatchObject({
    name: 'DYNAMIC',
    params: { pageName: 'TRADE_FORM_V2', mode: 'BUY', symbol: 'eth' },
  });
  // The symbol is copied out, but the variables with the name of the user must stay behind.
  expect(currentRoute()?.params).not.toHaveProperty('variables');
});
