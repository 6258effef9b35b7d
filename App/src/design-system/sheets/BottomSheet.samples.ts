/*
 * Shows a short sheet and one that is too long for the screen. Each sheet has a state entry of its
 * own: a button sets it, `fed` and `updateProps` bring it to `isVisible`, and both `onClose` and
 * the button inside the sheet reset it.
 */
import type { TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

/**
 * Both entries must also stand in `state` below, where they start as false.
 */
const OPEN = 'sample_sheet';
const OPEN_LONG = 'sample_long_sheet';
/**
 * Without a second argument it acts on the short sheet, so the long one has to pass `OPEN_LONG`
 * for opening and closing alike.
 */
const setOpen = (isOpen: boolean, entry = OPEN) =>
  ({ name: 'updateComponentState', identifiers: { [entry]: isOpen } }) as const;

/** A sheet that is open while an entry is set. */
const sheet = (entry: string, ...nodes: readonly TypedNode[]) =>
  fed(
    'math_expression_main',
    node(
      'bottomSheet',
      { updateProps: { isVisible: entry }, actions: { onClose: setOpen(false, entry) } },
      ...nodes,
    ),
  );

export const samples: Samples = {
  title: 'Bottom sheet',
  about: 'A panel that rises over the page as far as its content needs. If that is too long, it scrolls.',
  isOverlay: true,
  state: { [OPEN]: false, [OPEN_LONG]: false },
  nodes: [
    button('Open the sheet', setOpen(true)),
    sheet(
      OPEN,
      text('Lock-in period', { variant: 'header3', weight: 800 }),
      note('You earn rewards for as long as your coins are locked in. You cannot sell them in that time.'),
      box({ pt: 'lg' }, button('Got it', setOpen(false))),
    ),
    button('Open a long sheet', setOpen(true, OPEN_LONG)),
    sheet(
      OPEN_LONG,
      text('Instalments', { variant: 'header3', weight: 800 }),
      ...Array.from({ length: 36 }, (_, i) => note(`Month ${i + 1}: ₹500.00`)),
      box({ pt: 'lg' }, button('Close the long sheet', setOpen(false, OPEN_LONG))),
    ),
  ],
};
