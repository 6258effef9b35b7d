import { fragment } from '@/core/layout';

export const deposit = fragment({});
