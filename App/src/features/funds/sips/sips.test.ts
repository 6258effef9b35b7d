import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { node } from '@/core/nodes';
import { entries, setEntries } from '@/data/store/entries';
import { clearStore, store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { onScreen } from '@/testing/screen';
import { cancelSip } from './cancelSip';
import { useComplaintsSheet, useComplaintsTimer } from './complaints';

beforeEach(clearStore);

const CANCEL = 'cancelMutualfundSipOrder';
test('a plan is cancelled once for two presses, and never without consent', async () => {
  await sandbox.reset();
  await signInForTest();
  const sheet = { value: true, orderId: 'A-1', isin: 'INF1' };
  setEntries({ openManageSipBottomSheet: sheet });
  await sandbox.fault({ operation: 'submitMFUserConsent', kind: 'fail', times: 1 });
  await expect(cancelSip()).rejects.toThrow();
  expect(await sandbox.arrived(CANCEL)).toHaveLength(0);
  expect(entries().openManageSipBottomSheet).toMatchObject({ value: false });

  // meanwhile the user opens the sheet of another plan
  setEntries({ openManageSipBottomSheet: sheet });
  const both = Promise.allSettled([cancelSip(), cancelSip()]);
  setEntries({ openManageSipBottomSheet: { ...sheet, orderId: 'B-2' } });
  await both;
  expect(await sandbox.arrived(CANCEL)).toMatchObject([{ args: { order_id: 'A-1' } }]);
  expect(entries().openManageSipBottomSheet).toMatchObject({ value: true, orderId: 'B-2' });
});

test('the sheet for complaints opens by itself once on its day, and again a month later', () => {
  const opensOn = (month: number, day: number) => {
    vi.setSystemTime(new Date(2027, month, day));
    const { shown, leave } = onScreen(
      useComplaintsSheet,
      node('bottomSheet', { mfComplaintsDate: month ? 5 : '5' }),
    );
    const { isVisible, onClose } = shown()!.attributes!;
    act(onClose as () => void);
    leave();
    return isVisible;
  };
  const days = [opensOn(0, 5), opensOn(0, 5), opensOn(0, 25), opensOn(1, 5)];
  expect(days).toEqual([true, false, false, true]);
  expect(store.getState().settings.mfComplaintsBottomSheet).toBe(false);
  vi.useRealTimers();
});

test('the countdown closes the sheet nine seconds after it has opened', () => {
  vi.useFakeTimers();
  const { shown } = onScreen(useComplaintsTimer, node('text', { isOpenInBottomSheet: true }));
  act(() => void vi.advanceTimersByTime(20_000));
  act(() => setEntries({ mfComplaintsBottomSheet: true }));
  expect(shown()?.attributes?.children).toBe('10');
  act(() => void vi.advanceTimersByTime(8_900));
  expect([shown()?.attributes?.children, entries().mfComplaintsBottomSheet]).toEqual(['2', true]);
  act(() => void vi.advanceTimersByTime(200));
  expect(entries().mfComplaintsBottomSheet).toBe(false);
  vi.useRealTimers();
});
