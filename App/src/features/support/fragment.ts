import { fragment } from '@/core/layout';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { account } from './account/fragment';
import { help } from './help/fragment';
import { SupportScreenNavigation } from './help/helpPages';
import { handleLanguageChange } from './help/language';
import { inbox } from './inbox/fragment';

const common = fragment({
  actions: {
    handleLanguageChange: { run: handleLanguageChange, logs: false },
    supportNavigation: SupportScreenNavigation,
  },
  changes: {
    supportSearch: () => put('support', { isSearchVisible: !store.getState().support.isSearchVisible }),
  },
});

export const support = [common, account, help, inbox] as const;
