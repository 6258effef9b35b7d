import { fragment } from '@/core/layout';

export const inbox = fragment({});
