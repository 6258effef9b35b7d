import type { Area } from '../../server/area';

export const invite: Area = {};
