import { useState } from 'react';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { widget } from '@/design-system/frame/widget';
import { PillTabs } from '@/design-system/tabs/PillTabs';
import { ServerPage } from '@/sdui/page/ServerPage';

interface AssetClassTabsProps {
  tabs: readonly {
    label?: string;
    /** The backend's name for the asset class, and the service that has its page. */
    asset: string;
    tenant?: string;
  }[];
  /** The tab to begin with. */
  activeIndex?: number;
}

const body = { shimmerType: 'orderHistory' } as const;

/** What there is to know about each asset class. */
export const AssetClassTabs = widget<AssetClassTabsProps>(
  'AssetClassTabs',
  { fetched: { tabs: 'object' } },
  ({ tabs, activeIndex = 0 }) => {
    const [index, setIndex] = useState(activeIndex);
    return (
      <PillTabs
        tabs={tabs.map(({ label = ' ', asset, tenant }) => ({ key: asset, title: label, tenant }))}
        index={Math.min(index, tabs.length - 1)}
        onIndex={setIndex}
        draw={({ key, tenant }) => (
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
        )}
      />
    );
  },
);
