import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Redeem a voucher',
  about: 'A code becomes what it is worth.',
  nodes: [node('redeemVoucher')],
};
