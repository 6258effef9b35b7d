import type { Action } from '@/core/layout';
import { runNext } from '@/sdui/kit/runAction';
import { applyValidations, type Change } from './inputActions';

/**
 * Checks a date that was picked. It does not store the date: the actions that the layout names for the outcome do that.
 */
export const handleDateChange: Action<Change> = ({ params }, value) => {
  applyValidations({ ...params, value, inputType: 'DATEPICKER' });
  void runNext(params.postInputChangeCallback);
};
