import { fragment } from '@/core/layout';

export const account = fragment({});
