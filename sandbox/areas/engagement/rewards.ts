import type { Area } from '../../server/area';

export const rewards: Area = {};
