import { fragment } from '@/core/layout';

export const help = fragment({});
