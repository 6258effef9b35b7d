import { beforeEach, expect, test, vi } from 'vitest';
import { store } from '@/data/store/store';
import { followCard } from './followCard';

const { calls, told } = vi.hoisted(() => {
  const calls: string[] = [];
  return { calls, told: (name: string) => async () => void calls.push(name) };
});
vi.mock('@/features/engagement/invite/referral', () => ({ shareReferral: told('share') }));
vi.mock('@/sdui/kit/runAction', () => ({ runAction: told('open the link') }));
vi.mock('./requests', () => ({
  onNudgeClick: async (id: string) => ({ success: calls.push(`remind ${id}`) > 0 }),
}));
beforeEach(() => void calls.splice(0));

const link = 'ovd://?navigation=ASSET';
test.each([
  ['tell YOUR friends', { deeplink: link }, ['share']],
  ['Send a Reminder', {}, ['remind A1']],
  ['Send a Reminder', { status: 'REDEEMED' }, []],
  ['send a reminder', {}, []],
  ['Send a Reminder', { deeplink: link }, ['close', 'open the link']],
  ['Invite', { deeplink: 'ovd://?navigation=REFERRAL' }, ['close']],
  ['Reminder Sent', { deeplink: link }, []],
])('the button "%s" of a card with %j does %j', async (ctaMsg, card, expected) => {
  const { additionalData } = store.getState().rewards;
  await followCard({ ...additionalData, uuid: 'A1', ctaMsg, ...card }, told('close'));
  expect(calls).toEqual(expected);
});
