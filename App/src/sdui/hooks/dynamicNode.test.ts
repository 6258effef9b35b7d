/*
 * Mounts a node whose query is made to answer with null for the type, the children and one
 * attribute, and checks which of these nulls reach the node.
 */
import { expect, test, vi } from 'vitest';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { onScreen } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { useDynamicComponentState } from './dynamicNode';

test('changes for a node may take its attributes away, but neither its type nor its children', async () => {
  await sandbox.reset();
  await signInForTest();
  const attributes = { title: 'Autopay is on', warning: null };
  spoil('getActionFee', () => ({ type: null, subComponents: null, attributes }));
  const subComponents = [{ type: 'text' }];
  const card = onScreen(useDynamicComponentState, {
    type: 'alertCard',
    attributes: { title: 'Autopay', warning: 'Not known yet' },
    subComponents,
    dataFetchDetails: { query: 'getActionFee' },
  });
  // The answer comes later, so the first render still has the old title. toMatchObject leaves room
  // for isLoading, which the hook adds.
  await vi.waitFor(() => expect(card.shown()?.attributes).toMatchObject(attributes));
  expect(card.shown()).toMatchObject({ type: 'alertCard', subComponents });
  vi.restoreAllMocks();
});
