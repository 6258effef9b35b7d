import { fragment } from '@/core/layout';
import { onConfirmWithdraw } from './confirmWithdrawal';

export const payments = fragment({ actions: { onConfirmWithdraw } });
