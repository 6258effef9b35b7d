import { fragment } from '@/core/layout';

export const fund = fragment({});
