import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';

export const options = fragment({
  components: {
    ...later(() => import('./widgets'), ['ieAssetChip', 'ieAssetOptionsSection', 'ieContractsCard']),
  },
});
