import { readChange } from '@/core/money/change';

/** The change of a contract today. Without one from the exchange nobody has traded it, so the change is 0. */
export const changeOf = (percent: unknown) => readChange(percent) ?? { direction: 0, text: '0.00%' };
