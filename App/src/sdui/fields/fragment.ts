import { fragment } from '@/core/layout';
import { handleDepositWithdrawPillClick } from './amountPills';
import { numPadChange } from './codeKeypad';
import { handleDateChange } from './dates';
import { applyFormValidations, onInputChange, onInputChangeV2 } from './inputActions';

export const sduiFields = fragment({
  actions: {
    applyFormValidations,
    handleDateChange,
    handleDepositWithdrawPillClick,
    numPadChange,
    onInputChange,
    onInputChangeV2,
  },
});
