import type { LayoutNode } from '@/core/layout';
import { node } from '@/core/nodes';

const everywhere = (value: string) => ({ type: 'all', value });

/** How the server is to describe a coin's row: it fills in what is empty here. */
export const cryptoCard: LayoutNode = {
  type: 'assetCard',
  componentIdentifier: 'assetCard_main',
  attributes: {
    actions: {
      onClick: {
        name: 'goToPage',
        page: 'ASSET',
        params: {
          assetType: 'CRYPTO',
          eventDetails: {
            component_name: 'Asset Card',
            event_name: 'Clicked',
            event_properties: {
              page: everywhere('HOME'),
              section: everywhere('watchList'),
              assetSymbol: everywhere(''),
              assetName: everywhere(''),
              assetPrice: everywhere(''),
              assetClass: everywhere('CRYPTO'),
              position: { value: '' },
            },
          },
        },
      },
    },
  },
};

const line = node('shimmer', {
  style: { width: '100%', height: 80, marginBottom: 4, borderRadius: 12 },
});

/** Stands for a list of assets whose rows are on their way. */
export const loadingList = node('listContainer', {}, node('marginView', { margin: 'xxl' }), line, line);
