import type { LayoutNode } from '@/core/layout';

const everywhere = (value: string) => ({ type: 'all', value });

/** The template that the server uses for the row of a coin. It fills in the empty values. */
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
