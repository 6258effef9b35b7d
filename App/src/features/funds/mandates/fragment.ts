import { fragment } from '@/core/layout';

export const mandates = fragment({});
