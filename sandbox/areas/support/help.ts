import type { Area } from '../../server/area';

export const help: Area = {};
