import type { Area } from '../../server/area';

export const explore: Area = {};
