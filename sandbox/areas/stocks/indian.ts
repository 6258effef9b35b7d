import type { Area } from '../../server/area';

export const indian: Area = {};
