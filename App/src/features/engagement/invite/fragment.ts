import { fragment } from '@/core/layout';

export const invite = fragment({});
