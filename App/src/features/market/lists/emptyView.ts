import { calculatedENV } from '@/core/config/settings';
import type { LayoutNode } from '@/core/layout';
import { node, text } from '@/core/nodes';

/** Shown for an empty category that has no `emptyView` of its own. */
export const marketDefaultEmptyView = (): LayoutNode =>
  node(
    'emptyView',
    { radius: 'zero', flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', py: 'xxxxl' },
    node('image', { src: `${calculatedENV('ASSET_URL')}/assets/market-empty.png`, width: 164, height: 164 }),
    node('marginView', { margin: 'sm' }),
    text('No Result Found', { variant: 'header4', weight: 700, textAlign: 'center', color: 'white' }),
  );
