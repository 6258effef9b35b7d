import { fragment } from '@/core/layout';

export const usOrders = fragment({});
