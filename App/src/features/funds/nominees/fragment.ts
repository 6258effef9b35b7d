import { fragment } from '@/core/layout';

export const nominees = fragment({});
