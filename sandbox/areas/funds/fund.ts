import type { Area } from '../../server/area';

export const fund: Area = {};
