import { fragment } from '@/core/layout';

export const result = fragment({});
