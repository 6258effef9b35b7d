import { fragment } from '@/core/layout';

export const indian = fragment({});
