import { own } from '@/core/records';
import type { FundOrderType } from './props';

const others = { LUMPSUM: 'SIP', SIP: 'LUMPSUM' };

/** The kind of order with which the form begins: the preferred one, unless only the other one is on offer. */
export function firstType(types: readonly FundOrderType[], preferred = 'LUMPSUM'): string {
  const isOpen = (key: unknown) => types.some((type) => type.key === key && type.isEnabled !== false);
  const other = own(others, preferred);
  return other && !isOpen(preferred) && isOpen(other) ? other : preferred;
}
