import { fragment } from '@/core/layout';

export const details = fragment({});
