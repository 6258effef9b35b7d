import { fragment } from '@/core/layout';

export const email = fragment({});
