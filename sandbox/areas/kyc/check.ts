import type { Area } from '../../server/area';

export const check: Area = {};
