import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const row = { vendor: 'Verified', isHaveRadioButton: true };

export const samples: Samples = {
  title: 'UPI',
  about: 'From which UPI ID the user pays, how they add one, and how long they wait for their bank.',
  nodes: [
    node('upiSelectionCard', {
      verifiedUpiIds: [
        { id: 1, upi_id: 'asha@demo', selected: true, ...row },
        { id: 2, upi_id: 'asha.a.very.long.name.that.hardly.fits@another.bank', ...row },
        { id: 3, upi_id: 'Another UPI ID', isHavePill: true, pillLabel: 'Add' },
      ],
      subTitleColor: 'grey01_black04',
      pillVariant: 'quaternary',
    }),
    node('upiIdVerificationForm'),
    // a long time, because another page opens when it is over
    node('upiDepositLoader', { upiLoaderTime: 3600, variant: 'header1', weight: 800 }),
  ],
};
