import type { Area } from '../../server/area';

export const result: Area = {};
