import { fragment } from '@/core/layout';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { SupportScreenNavigation } from './helpPages';
import { handleLanguageChange } from './language';

export const support = fragment({
  actions: {
    handleLanguageChange: { run: handleLanguageChange, logs: false },
    supportNavigation: SupportScreenNavigation,
  },
  changes: {
    supportSearch: () => put('support', { isSearchVisible: !store.getState().support.isSearchVisible }),
  },
});
