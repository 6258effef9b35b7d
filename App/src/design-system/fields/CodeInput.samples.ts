/*
 * Shows the code field empty, while its code is being checked, and with a code in the error
 * colour.
 */
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

/**
 * The arrow reports through `onPillClick`, so the shared press handler is passed under that name.
 */
const actions = { onPillClick: press.onClick } as const;

export const samples: Samples = {
  title: 'Code input',
  about: 'A voucher, and what became of it.',
  nodes: [
    node('codeInput', { placeholder: 'Voucher code', actions }),
    node('codeInput', { value: 'DIWALI50', isLoading: true, actions }),
    node('codeInput', { value: 'WRONG', color: 'error', actions }),
  ],
};
