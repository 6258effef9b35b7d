import type { Area } from '../../server/area';

export const wallet: Area = {};
