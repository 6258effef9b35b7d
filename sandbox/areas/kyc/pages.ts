import { notice } from '../../parts';

export const termsSheet = notice(
  'Our terms have changed',
  'To go on, please accept the terms under which Lumeth keeps your investments.',
  'I agree',
);
