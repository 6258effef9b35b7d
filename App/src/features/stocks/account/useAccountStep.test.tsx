import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { mergeField } from '@/data/store/put';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { personal } from './personal';
import { useAccountStep } from './useAccountStep';

test('a correction made while a step is saved is saved, too, before the next page opens', async () => {
  await sandbox.reset();
  await signInForTest();
  mergeField('usStockKyc', 'kycData', { isEditable: true });
  const next = vi.fn();
  const { result } = renderHook(() => useAccountStep(personal, next), { wrapper: Connected });
  const enter = (address1: string) => act(() => result.current.enter({ address1 }));
  enter('7, Marina Road');
  const release = sandbox.hold('save_user_identity_data');
  const saved = result.current.save();
  enter('17, Marina Road');
  release();
  await act(() => saved);
  expect(next).not.toHaveBeenCalled();
  await act(() => result.current.save());
  expect(next).toHaveBeenCalledOnce();
  const [, last] = await sandbox.arrived('/us-stocks/api/v1/save_user_identity_data');
  expect(last?.args).toMatchObject({ address1: '17, Marina Road' });

  // what is typed and not saved never reaches the broker, so a page for reading does not show it
  enter('18, Marina Road');
  act(() => mergeField('usStockKyc', 'kycData', { isEditable: false }));
  expect(result.current.answers.address1).toBe('17, Marina Road');
});
