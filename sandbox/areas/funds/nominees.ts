import type { Area } from '../../server/area';

export const nominees: Area = {};
