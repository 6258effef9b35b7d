import type { Area } from '../../server/area';

export const deposit: Area = {};
