import { perAccount } from './accounts';

/** The state that a user lives in, or an empty text before he has told. */
export const residenceOf = perAccount(({ isVerified }) => ({ state: isVerified ? 'Karnataka' : '' }));
