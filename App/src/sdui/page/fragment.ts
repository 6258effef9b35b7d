import { fragment } from '@/core/layout';
import { DynamicPart } from './Dynamic';

export const page = fragment({
  components: {
    dynamicComponent: () => DynamicPart,
  },
});
