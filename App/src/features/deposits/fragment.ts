import { fragment } from '@/core/layout';
import { INIT_FD_ORDER } from '@/data/catalogue/deposits';

export const deposits = fragment({
  mutations: {
    initFDOrder: INIT_FD_ORDER,
  },
});
