import type { ActionDescriptor } from '@/core/layout';
import { isRecord } from '@/core/records';
import { componentState, modifyMultipleLocalState } from '@/sdui/kit/componentState';

/** Ticks one of the reasons for a rating, or takes the tick away. */
export function handleRatingPillClick({ params = {} }: ActionDescriptor) {
  const { id, key } = params as { id?: string | number; key?: string };
  if (!key || id === undefined) return;
  const held = componentState()[key];
  const { [id]: ticked, ...others } = isRecord(held) ? held : {};
  modifyMultipleLocalState({
    [key]: ticked === undefined ? { ...others, [id]: id } : others,
    [`state_tradefeeback_active_nps_pills_${id}`]: ticked === undefined ? 'primary' : 'secondary',
  });
}
