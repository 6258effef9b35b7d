import type { Area } from '../../server/area';

export const learn: Area = {};
