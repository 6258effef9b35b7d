import { fragment } from '@/core/layout';

export const usMoney = fragment({});
