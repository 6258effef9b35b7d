import type { Area } from '../../server/area';

export const status: Area = {};
