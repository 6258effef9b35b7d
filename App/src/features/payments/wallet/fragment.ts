import { fragment } from '@/core/layout';

export const wallet = fragment({});
