import type { ActionDescriptor } from '@/core/layout';
import { isRecord } from '@/core/records';
import { findAction } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';
import type { Place } from './nodeContext';
import { bindOrder, isOrder } from './orders';

/** What a widget calls for an action of its node; nothing for one that the app does not know. */
export function bindAction(descriptor: ActionDescriptor, place: Place = {}) {
  if (!isRecord(descriptor)) return undefined;
  if (isOrder(descriptor)) return bindOrder(descriptor, place);
  if (typeof descriptor.name === 'function') return descriptor.name;
  if (!findAction(descriptor.name)) return undefined;
  return (reported?: unknown) => runAction(descriptor.name, descriptor, reported, place.callBack);
}
