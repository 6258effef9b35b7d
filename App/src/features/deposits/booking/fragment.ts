import { fragment } from '@/core/layout';

export const booking = fragment({});
