import { fragment } from '@/core/layout';
import { INIT_FD_ORDER } from '@/data/catalogue/deposits';
import { booking } from './booking/fragment';
import { words } from './booking/payOrder';
import { details } from './details/fragment';
import { home } from './home/fragment';

const common = fragment({
  mutations: {
    initFDOrder: INIT_FD_ORDER,
  },
  mutationWords: {
    initFDOrder: words,
  },
});

export const deposits = [common, booking, details, home] as const;
