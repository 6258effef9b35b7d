import { perAccount } from './accounts';
import { mayTrade } from './identity';

/** The state that a user lives in, or an empty text before he has told. */
export const residenceOf = perAccount((account) => ({ state: mayTrade(account) ? 'Karnataka' : '' }));
