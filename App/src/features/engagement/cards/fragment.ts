import { fragment } from '@/core/layout';

export const cards = fragment({});
