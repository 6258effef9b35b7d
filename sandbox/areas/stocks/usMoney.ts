import type { Area } from '../../server/area';

export const usMoney: Area = {};
