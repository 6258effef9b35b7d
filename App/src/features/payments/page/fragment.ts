import { fragment } from '@/core/layout';

export const page = fragment({});
