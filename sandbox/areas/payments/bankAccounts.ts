import type { Area } from '../../server/area';

export const bankAccounts: Area = {};
