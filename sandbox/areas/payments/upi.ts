import type { Area } from '../../server/area';

export const upi: Area = {};
