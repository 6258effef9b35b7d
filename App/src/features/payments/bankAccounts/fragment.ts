import { fragment } from '@/core/layout';

export const bankAccounts = fragment({});
