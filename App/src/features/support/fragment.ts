import { account } from './account/fragment';
import { help } from './help/fragment';
import { inbox } from './inbox/fragment';

export const support = [account, help, inbox] as const;
