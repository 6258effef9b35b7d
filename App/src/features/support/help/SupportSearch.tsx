import { useEffect, useEffectEvent, useState } from 'react';
import { getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import { goBack, replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useDebounce } from '@/core/react/useDebounce';
import { isRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { GET_SUPPORT_DATA, GET_SUPPORT_SEARCH_RESULTS } from '@/data/catalogue/support';
import { useAsk } from '@/data/graphql/useAsk';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { ProfileListCard } from '@/design-system/cards/ProfileListCard';
import { SearchInput } from '@/design-system/fields/SearchInput';
import { LongList } from '@/design-system/screens/LongList';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { showToast } from '@/design-system/sheets/toasts';
import { Found } from '@/features/shared/search/Found';
import { Loading } from '@/features/shared/search/Loading';
import { NothingFound } from '@/features/shared/search/NothingFound';
import { SearchFrame } from '@/features/shared/search/SearchFrame';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { articleAddress, type Hit, hitsIn } from './articles';

interface SearchParams {
  /** The asset class of the page on which the search began. */
  assetClass?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    SUPPORT_SEARCH: SearchParams;
  }
}

/** Logs an event of the search, under the name that the page before has given it. */
function log(event: 'useEffect' | 'handleChange', properties: { assetClass: string; value?: string }) {
  const record = readPath(store.getState().support.additionaData, event);
  if (!isRecord(record)) return;
  const tenant = event === 'useEffect' ? record.tenant : getAssetClassEventLogTenant(properties.assetClass);
  logRecord({ ...record, tenant }, properties);
}

function found(answer: unknown): readonly Hit[] {
  if (readPath(answer, 'success') !== true) throw new Error('the help was not searched');
  return hitsIn(answer);
}

/** Opens the article in the place of the search, so that the way back leads to the page before. */
function open(hit: Hit, tree: unknown) {
  const webURL = articleAddress(hit, tree);
  if (webURL) {
    put('support', { selectedArticle: webURL });
    replace('SUPPORTARTICLEWEBVIEW', { webURL, asset: hit.assetType });
    return;
  }
  goBack();
  showToast({
    type: 'error',
    topOffset: 100,
    props: { title: 'Something went wrong. Please try again later', iconName: 'circled_info_white' },
  });
}

/** Searches the articles of the help. */
export function SupportSearch({ route: { params } }: ScreenProps<'SUPPORT_SEARCH'>) {
  const { assetClass = '' } = params ?? {};
  const [typed, setTyped] = useState('');
  const text = typed.trim();
  const term = useDebounce(text, 300);
  const logTyped = useEffectEvent(() => log('handleChange', { value: term, assetClass }));
  useEffect(() => {
    if (term) logTyped();
  }, [term]);
  const { value, isCurrent, hasFailed, retry } = useAsk(
    GET_SUPPORT_SEARCH_RESULTS,
    { searchQuery: term, params: { assetClass } },
    { skip: !term, read: found },
  );
  const tree = useAsk(GET_SUPPORT_DATA, {}, { isCached: true });

  const logOpened = useEffectEvent(() => log('useEffect', { assetClass }));
  useEffect(() => logOpened(), []);

  // until the newest answer comes, the last one stays
  const hits = text ? value : [];
  return (
    <SearchFrame field={<SearchInput value={typed} placeholder="Search" autoFocus onChange={setTyped} />}>
      <Found count={isCurrent ? hits?.length : 0} />
      <ScreenBody horizontalPadding="sm" topPadding="xs" bottomPadding="xl">
        {text && hasFailed ? (
          <LayoutNodes nodes={[tryAgain(retry)]} />
        ) : hits?.length ? (
          <LongList
            items={hits}
            keyOf={({ id, heading }) => `${id} ${heading}`}
            draw={(hit) => (
              <ProfileListCard
                title={hit.heading}
                titleAccessLabel={hit.heading}
                isBorderBottom
                isHorizontalPadding={false}
                backgroundColor="transparent"
                iconRight="right_triangle_arrow_white"
                onClick={() => open(hit, readPath(tree.value, 'data.topics'))}
              />
            )}
          />
        ) : text && isCurrent && term === text ? (
          <NothingFound message="No result found" />
        ) : (
          text && <Loading rows={2} />
        )}
      </ScreenBody>
    </SearchFrame>
  );
}
