import { findUnanswered, forgetSent } from '@/sdui/kit/followSent';

/** Forgets what an earlier test has sent and never heard of again: it would hold back the next order. */
export function forgetUnanswered() {
  for (let sent = findUnanswered(() => true); sent; sent = findUnanswered(() => true)) forgetSent(sent);
}
