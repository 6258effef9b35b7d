import { fragment } from '@/core/layout';

export const upi = fragment({});
