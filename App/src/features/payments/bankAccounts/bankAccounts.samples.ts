import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

const account = { account_number: '50100012345678', ifsc_code: 'HDFC0001234', account_type: 'SAVINGS' };

export const samples: Samples = {
  title: 'Bank accounts',
  about: 'The accounts that the user’s money goes to, and the form for another one.',
  nodes: [
    named(
      'Verified',
      screen(
        560,
        node('bankDetailsForm', {
          bankData: { ...account, verification_status: 'COMPLETED' },
          cryptoToastMsg: 'This account is verified.',
        }),
      ),
    ),
    named(
      'Rejected',
      screen(
        700,
        node('bankDetailsForm', {
          bankData: {
            ...account,
            verification_status: 'FAILED',
            additional_data: {
              addition_failure_reason: { description: 'The account is not in your name' },
            },
          },
          cryptoToastMsg: 'We could not verify this account.',
        }),
      ),
    ),
    named('None yet', screen(640, node('bankDetailsForm', {}))),
  ],
};
