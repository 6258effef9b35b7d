import { fragment } from '@/core/layout';

export const orders = fragment({});
