import { fragment } from '@/core/layout';

export const rewards = fragment({});
