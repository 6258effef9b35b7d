/*
 * Sample nodes for a frame of three pills, where the variant alone marks the first as chosen:
 * `quaternary` against `quinary` for the others.
 */
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

const type = (label: string, isChosen = false) =>
  node('pills', {
    label,
    size: 'lg',
    isFluid: true,
    variant: isChosen ? 'quaternary' : 'quinary',
    actions: press,
  });

export const samples: Samples = {
  title: 'Group of pills',
  about: 'Order types, side by side in one frame.',
  nodes: [node('switchGroupPills', {}, type('Market', true), type('Limit'), type('Stop-loss'))],
};
