import { fragment } from '@/core/layout';

export const status = fragment({});
