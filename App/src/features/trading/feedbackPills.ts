import type { Action } from '@/core/layout';
import { isRecord } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';

/** Ticks one of the reasons for a rating, or takes the tick away. */
export const handleRatingPillClick: Action<{ id?: string | number; key?: string }> = ({ params }) => {
  const { id, key } = params;
  if (!key || id === undefined) return;
  const held = entries()[key];
  const { [id]: ticked, ...others } = isRecord(held) ? held : {};
  setEntries({
    [key]: ticked === undefined ? { ...others, [id]: id } : others,
    [`state_tradefeeback_active_nps_pills_${id}`]: ticked === undefined ? 'primary' : 'secondary',
  });
};
