import { fragment } from '@/core/layout';

export const check = fragment({});
