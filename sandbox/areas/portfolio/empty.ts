import type { TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { open } from '../../parts';
import type { Account } from '../../world/accounts';
import { mayTrade } from '../../world/identity';
import { toNextStep } from '../kyc/missing';

/** Shown in place of an empty list: what will appear there, and how to begin. */
export const empty = (title: string, words: string, ...ways: readonly TypedNode[]): TypedNode =>
  box(
    { alignItems: 'center', gap: 8, py: 'xl' },
    node('mascot', { width: 88 }),
    text(title, { variant: 'header4', weight: 700, textAlign: 'center', mt: 'xs' }),
    note(words, { textAlign: 'center', mb: 'xs' }),
    ...ways,
  );

/** Where the user's coins would stand. */
export const noCoins = (account: Account, words: string): TypedNode =>
  empty(
    'No coins yet',
    words,
    mayTrade(account) ? button('See the market', open('MARKET')) : toNextStep(account),
  );
