/*
 * Explains in a short notice what a SIP is.
 */
import { notice } from '../../parts';

export const fundSheet = notice(
  'What is a SIP?',
  'With a Systematic Investment Plan (SIP), you invest the same amount every month, whether the market is up or down.',
  'Got it',
);
