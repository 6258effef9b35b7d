import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Date with confirmation',
  about: 'A date of birth: it counts once it is confirmed.',
  nodes: [
    node('customDateTimePicker', {
      dateFormat: 'DD-MM-YYYY',
      dobState: 'gallery_birth',
      maxDate: 18,
      minDate: '1940-01-01',
    }),
  ],
  state: { gallery_birth: '31-01-1990' },
};
