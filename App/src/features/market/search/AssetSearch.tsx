import { useEffect, useEffectEvent, useState } from 'react';
import { getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { CustomTabBars } from '@/design-system/fields/CustomTabBars';
import { SearchInput } from '@/design-system/fields/SearchInput';
import { widget } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { space } from '@/design-system/theme/spacing';
import { Loading } from '@/features/shared/search/Loading';
import { SearchFrame } from '@/features/shared/search/SearchFrame';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { CoinPicker } from './CoinPicker';
import { Hits } from './Hits';
import type { SearchTab } from './searchTab';
import { useOffer } from './useOffer';

export interface AssetSearchProps {
  propsData: {
    /** The kinds of assets that are searched at first, and the position of their tab. */
    assetTypes?: readonly string[];
    activeTabIndex?: number;
    // one for each tab
    assets?: readonly string[];
    placeholderValue?: readonly string[];
    /** Texts for when nothing was found, and for when the user has typed too few letters. */
    emptyString?: string;
    lessCharStr?: string;
    /** The user is looking for the coin of a price alert. */
    forPriceAlert?: boolean;
    /** Name of the page in analytics events. */
    page?: string;
  };
}

/** Finds an asset by its name or symbol. */
export const AssetSearch = widget<AssetSearchProps>(
  'Search',
  { required: ['propsData'] },
  ({ propsData }) => {
    const { assets = [], forPriceAlert = false } = propsData;
    const [text, setText] = useState('');
    const [{ index, assetTypes }, setTab] = useState({
      index: propsData.activeTabIndex ?? 0,
      assetTypes: propsData.assetTypes ?? [],
    });
    const offer = useOffer(text, assetTypes, forPriceAlert);

    const log = (event: string, properties?: AnyRecord, place = { index, assetTypes }) => {
      const record = readPath(offer.events, event);
      if (!isRecord(record)) return;
      const tenant = getAssetClassEventLogTenant(String(place.assetTypes));
      const page = forPriceAlert ? 'CREATE_PRICE_ALERT' : propsData.page || 'Search';
      logRecord({ ...record, tenant }, { page, assetClass: assets[place.index], ...properties });
    };
    const openedEvent = readPath(offer.events, 'searchOpened.name');
    const logOpened = useEffectEvent(() => log('searchOpened'));
    useEffect(() => {
      if (openedEvent) logOpened();
    }, [openedEvent]);

    const tab: SearchTab = {
      assetTypes,
      tenant: offer.isMutualFundsEnabled && assets[index] === 'MUTUAL_FUNDS' ? 'MUTUAL_FUNDS' : 'CRYPTO',
      forPriceAlert,
      log,
    };
    const field = (
      <SearchInput
        value={text}
        placeholder={propsData.placeholderValue?.[index]}
        autoFocus
        onChange={(next) => {
          setText(next);
          // the recent searches may have changed, so they are loaded again
          if (!next) offer.renew();
        }}
      />
    );
    return (
      <SearchFrame field={field} onCancel={() => log('cancelClicked')}>
        {offer.categories.length > 0 && (
          <CustomTabBars
            tabsItems={offer.categories.map(({ label, value }) => ({ label, value: String(value) }))}
            activeTabIndex={index}
            inset={space(4)}
            onClick={(next, filterApplied) => {
              const chosen = { index: next, assetTypes: offer.categories[next]?.value ?? [] };
              log('searchFilterTabClicked', { filterApplied, userInput: text }, chosen);
              setTab(chosen);
            }}
          />
        )}
        {text ? (
          <Hits
            key={index}
            text={text}
            tab={tab}
            emptyString={propsData.emptyString}
            lessCharStr={propsData.lessCharStr}
          />
        ) : forPriceAlert ? (
          <CoinPicker tab={tab} />
        ) : (
          <ScreenBody horizontalPadding="sm" topPadding="xs" bottomPadding="xl">
            {offer.nodes ? (
              <LayoutNodes nodes={offer.nodes} />
            ) : offer.hasFailed ? (
              <LayoutNodes nodes={[tryAgain(offer.retry)]} />
            ) : (
              <Loading rows={2} />
            )}
          </ScreenBody>
        )}
      </SearchFrame>
    );
  },
);
