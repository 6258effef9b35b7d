import { useState } from 'react';
import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { widget } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { PillTabs } from '@/design-system/tabs/PillTabs';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { ServerPage } from '@/sdui/page/ServerPage';

interface AssetClassTabsProps {
  tabs: readonly {
    label?: string;
    /** The backend's name for the asset class, and the service that has its page. */
    asset: string;
    tenant?: string;
    /** The page itself. Without it, the tab asks for its page. */
    subComponents?: readonly LayoutNode[];
  }[];
  /** The tab to begin with. */
  activeIndex?: number;
}

const body = { shimmerType: 'orderHistory' } as const;

/** What there is to know about each asset class. */
export const AssetClassTabs = widget<AssetClassTabsProps>(
  'AssetClassTabs',
  { required: ['tabs'], fetched: { tabs: 'object' } },
  ({ tabs, activeIndex = 0 }) => {
    const [index, setIndex] = useState(activeIndex);
    return (
      // the page around it may centre what it holds
      <View style={{ flex: 1, alignSelf: 'stretch' }}>
        <PillTabs
          tabs={tabs.map(({ label, asset, ...page }) => ({ key: asset, title: label ?? ' ', ...page }))}
          index={Math.min(index, tabs.length - 1)}
          onIndex={setIndex}
          draw={({ key, tenant, subComponents }) =>
            subComponents?.length ? (
              <ScreenBody color="black01" horizontalPadding="sm">
                <LayoutNodes nodes={subComponents} />
              </ScreenBody>
            ) : (
              <ServerPage
                request={{
                  document: GET_LAYOUT,
                  variables: { pageName: 'AboutAsset', params: { assetType: key } },
                  tenant,
                  isCached: true,
                }}
                body={body}
                isPart
              />
            )
          }
        />
      </View>
    );
  },
);
