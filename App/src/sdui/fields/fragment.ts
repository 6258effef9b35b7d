/*
 * Registers the actions of input fields, so that a layout can run them by name. Each key is that
 * name, so renaming one breaks the layouts that use it. Only the pill action goes without `logs:
 * false`.
 */
import { fragment } from '@/core/layout';
import { handleDepositWithdrawPillClick } from './amountPills';
import { numPadChange } from './codeKeypad';
import { handleDateChange } from './dates';
import { applyFormValidations, onInputChange, onInputChangeV2 } from './inputActions';

export const sduiFields = fragment({
  actions: {
    applyFormValidations: { run: applyFormValidations, logs: false },
    handleDateChange: { run: handleDateChange, logs: false },
    handleDepositWithdrawPillClick,
    numPadChange: { run: numPadChange, logs: false },
    onInputChange: { run: onInputChange, logs: false },
    onInputChangeV2: { run: onInputChangeV2, logs: false },
  },
});
