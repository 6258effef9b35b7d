import { fragment } from '@/core/layout';

export const stories = fragment({});
