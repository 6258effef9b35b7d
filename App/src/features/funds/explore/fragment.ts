import { fragment } from '@/core/layout';

export const explore = fragment({});
