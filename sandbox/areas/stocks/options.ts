import type { Area } from '../../server/area';

export const options: Area = {};
