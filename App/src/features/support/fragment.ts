import { fragment } from '@/core/layout';
import { SupportScreenNavigation } from './helpPages';

export const support = fragment({
  actions: {
    supportNavigation: SupportScreenNavigation,
  },
});
