import { notice } from '../../parts';

export const fundSheet = notice(
  'What is a SIP?',
  'With a systematic investment plan you invest the same amount every month, whatever the market does.',
  'Got it',
);
