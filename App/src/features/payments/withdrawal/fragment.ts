import { fragment } from '@/core/layout';

export const withdrawal = fragment({});
