import type { ActionDescriptor } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { runNext } from '@/sdui/kit/runAction';
import { applyValidations } from './inputActions';

/** Checks a date that was picked. Who stores it is up to the actions that the layout names for the outcome. */
export function handleDateChange({ params = {} }: ActionDescriptor, value?: unknown) {
  applyValidations({ ...(params as AnyRecord), value, inputType: 'DATEPICKER' });
  void runNext(params.postInputChangeCallback as ActionDescriptor | undefined);
}
