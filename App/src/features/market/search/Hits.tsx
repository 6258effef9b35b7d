import { useEffect, useEffectEvent } from 'react';
import type { LayoutNode } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { useDebounce } from '@/core/react/useDebounce';
import { readPath, recordsIn } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { FETCH_SEARCHED_ASSET_DATA, UPDATE_RECENT_SEARCH } from '@/data/catalogue/home';
import { send } from '@/data/graphql/send';
import { useAsk } from '@/data/graphql/useAsk';
import { LongList } from '@/design-system/screens/LongList';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { AssetCardLite, type LiteAsset } from '@/features/market/lists/AssetCardLite';
import { Found } from '@/features/shared/search/Found';
import { Loading } from '@/features/shared/search/Loading';
import { NothingFound } from '@/features/shared/search/NothingFound';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { AssetNameCard } from './AssetNameCard';
import { routeTypeOf } from './classes';
import type { SearchTab } from './searchTab';

interface Asset {
  assetType: string;
  assetName: string;
  assetSymbol: string;
  iconUrl?: string;
  /** The route that it opens. */
  navigateTo: string;
}
/** A fund comes as the node of its card. */
type Hit = Asset | (LayoutNode & { attributes: LiteAsset });

const hitsIn = (answer: unknown) => recordsIn<Hit>(readPath(answer, 'result'));
const isFund = (hit: Hit): hit is Exclude<Hit, Asset> => 'attributes' in hit;

const namesOf = (hit: Hit) =>
  isFund(hit) ? [hit.attributes.coinSymbol, hit.attributes.coinName] : [hit.assetSymbol, hit.assetName];
const fits = (hit: Hit, text: string) => namesOf(hit).join(' ').toLowerCase().includes(text.toLowerCase());

/** The fewest letters for which the app searches. */
const FEWEST = 2;

/** Searches once the user pauses typing. Until the answer arrives, the earlier hits that match the new text stay. */
function useHits(text: string, { assetTypes, tenant, forPriceAlert, log }: SearchTab) {
  const term = useDebounce(text, 200);
  const asked = term.length < FEWEST ? '' : term;
  const logTyped = useEffectEvent(() => log('searchValue', { value: asked }));
  useEffect(() => {
    if (asked) logTyped();
  }, [asked]);
  const read = (answer: unknown) => {
    const hits = hitsIn(answer);
    log('searchResult', {
      searchValue: term,
      result: hits.length ? 'Result found' : 'No result found',
    });
    return hits;
  };
  const params = { assetTypes, userInput: term, forPriceAlert };
  const search = useAsk(FETCH_SEARCHED_ASSET_DATA, { params }, { tenant, skip: !asked, read });
  const isShort = text.length < FEWEST;
  const isSettled = isShort || (search.isCurrent && term === text);
  const known = isShort ? [] : (search.value ?? []);
  return { ...search, hits: isSettled ? known : known.filter((hit) => fits(hit, text)), isSettled };
}

interface HitsProps {
  text: string;
  tab: SearchTab;
  /** Texts for when nothing was found, and for when the user has typed too few letters. */
  emptyString?: string;
  lessCharStr?: string;
}

export function Hits({ text: typed, tab, emptyString, lessCharStr }: HitsProps) {
  // keyboards of phones add a blank behind each word
  const text = typed.trim();
  const { hits, isSettled, hasFailed, retry } = useHits(text, tab);
  const open = (asset: Asset, index: number) => {
    const { assetName, assetSymbol, assetType, iconUrl, navigateTo } = asset;
    const filterSelected = tab.assetTypes.length > 1 ? 'all' : assetType;
    const found = { assetName, assetSymbol, assetType, assetUrl: iconUrl, filterSelected };
    void attempt(() => send(UPDATE_RECENT_SEARCH, { params: found }, { mayBeEmpty: true }));
    tab.log('assetCardClicked', {
      assetName,
      assetSymbol,
      assetType,
      section: 'Search Result',
      position: index + 1,
    });
    navigate(navigateTo, {
      symbol: assetSymbol,
      assetType: routeTypeOf(assetType),
      name: assetName,
      coinIcon: iconUrl,
    });
  };
  return (
    <>
      <Found count={isSettled ? hits.length : 0} />
      <ScreenBody horizontalPadding="sm" topPadding="xs" bottomPadding="xl">
        {hits.length ? (
          <LongList
            items={hits}
            gap={8}
            keyOf={(hit) => namesOf(hit).join(' ')}
            draw={(hit, index) =>
              isFund(hit) ? (
                <AssetCardLite item={hit} />
              ) : (
                <AssetNameCard
                  type={hit.assetType}
                  name={hit.assetName}
                  symbol={hit.assetSymbol}
                  logo={hit.iconUrl}
                  onClick={() => open(hit, index)}
                />
              )
            }
          />
        ) : isSettled ? (
          <NothingFound message={text.length > FEWEST ? emptyString : lessCharStr} />
        ) : hasFailed ? (
          <LayoutNodes nodes={[tryAgain(retry)]} />
        ) : (
          <Loading rows={2} />
        )}
      </ScreenBody>
    </>
  );
}
