import { fragment } from '@/core/layout';

export const digio = fragment({});
