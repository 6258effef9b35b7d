/*
 * Shows the spacer between tiles twice, once by width in a row and once by height in a column.
 */
import { box, node } from '@/core/nodes';
import { type Samples, tile } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Space between',
  about: 'As wide and as high as it says.',
  nodes: [
    box({ flexDirection: 'row' }, tile('One'), node('spacingView', { width: 8 }), tile('8 further')),
    box({}, tile('One'), node('spacingView', { height: 24 }), tile('24 further')),
  ],
};
