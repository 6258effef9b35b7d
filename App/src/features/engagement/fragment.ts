/*
 * Gathers the fragments of the engagement features into one read-only tuple that keeps each one's
 * type.
 */
import { cards } from './cards/fragment';
import { invite } from './invite/fragment';
import { learn } from './learn/fragment';
import { rewards } from './rewards/fragment';
import { stories } from './stories/fragment';

export const engagement = [cards, invite, learn, rewards, stories] as const;
