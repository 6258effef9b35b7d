import { fragment } from '@/core/layout';
import { Dynamic } from './Dynamic';

export const page = fragment({
  components: {
    dynamicComponent: () => Dynamic,
  },
});
