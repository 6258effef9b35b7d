import { box, node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Shimmer',
  about: 'Holds the place of what is still on its way, in exactly its size.',
  nodes: [
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12 },
      node('shimmer', { style: { width: 40, height: 40, borderRadius: 20 } }),
      box(
        { flex: 1, gap: 8 },
        node('shimmer', { style: { width: '60%', height: 16, borderRadius: 8 } }),
        node('shimmer', { style: { width: '35%', height: 12, borderRadius: 6 } }),
      ),
      node('shimmer', { style: { width: 72, height: 28, borderRadius: 14 } }),
    ),
    node('shimmer', { style: { height: 120, borderRadius: 12 } }),
    node('shimmer', { style: { borderRadius: 12 } }, text('As high as these words', { m: 'sm' })),
  ],
};
