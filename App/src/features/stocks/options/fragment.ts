import { fragment } from '@/core/layout';

export const options = fragment({});
