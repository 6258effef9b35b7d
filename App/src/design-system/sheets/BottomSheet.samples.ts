import { box, button, fed, node, note, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const OPEN = 'sample_sheet';
const setOpen = (isOpen: boolean) =>
  ({ name: 'updateComponentState', identifiers: { [OPEN]: isOpen } }) as const;

export const samples: Samples = {
  title: 'Bottom sheet',
  about: 'A panel that rises over the page as far as its content needs.',
  isOverlay: true,
  state: { [OPEN]: false },
  nodes: [
    button('Open the sheet', setOpen(true)),
    fed(
      'math_expression_main',
      node(
        'bottomSheet',
        { updateProps: { isVisible: OPEN }, actions: { onClose: setOpen(false) } },
        text('Lock-in period', { variant: 'header3', weight: 800 }),
        note('You earn rewards for as long as your coins are locked in. You cannot sell them in that time.'),
        box({ pt: 'lg' }, button('Got it', setOpen(false))),
      ),
    ),
  ],
};
