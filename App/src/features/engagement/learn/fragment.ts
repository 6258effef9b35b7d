import { fragment } from '@/core/layout';

export const learn = fragment({});
