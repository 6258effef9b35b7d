import { fragment } from '@/core/layout';
import { store } from '@/data/store/store';
import { setSupportSearchVisible } from '@/data/store/support';
import { SupportScreenNavigation } from './helpPages';
import { handleLanguageChange } from './language';

export const support = fragment({
  actions: {
    handleLanguageChange,
    supportNavigation: SupportScreenNavigation,
  },
  changes: {
    supportSearch: () => store.dispatch(setSupportSearchVisible(!store.getState().support.isSearchVisible)),
  },
});
