import { readChange } from '@/core/money/change';

/** What the exchange tells no change of, nobody has traded today: it stands where it stood. */
export const changeOf = (percent: unknown) => readChange(percent) ?? { isUp: true, text: '0.00%' };
