import type { Area } from '../../server/area';

export const digio: Area = {};
