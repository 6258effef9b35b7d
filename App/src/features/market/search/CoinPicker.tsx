import { useEffect, useEffectEvent, useState } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { useLatest } from '@/core/react/useLatest';
import { readPath, recordsIn } from '@/core/records';
import { FETCH_SEARCHED_ASSET_DATA } from '@/data/catalogue/home';
import { ask } from '@/data/graphql/ask';
import { ListEnd } from '@/design-system/screens/ListEnd';
import { LongList } from '@/design-system/screens/LongList';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { Loading } from '@/features/shared/search/Loading';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { AssetNameCard } from './AssetNameCard';
import type { SearchTab } from './searchTab';

interface Coin {
  name: string;
  symbol: string;
  logo?: string;
}
const coinsIn = (answer: unknown) =>
  recordsIn<Coin>(readPath(answer, 'allCryptoData')).filter(({ symbol }) => symbol);

const PAGE = 40;

/** All coins, page by page. */
function useCoins({ assetTypes, tenant }: SearchTab) {
  const [coins, setCoins] = useState<readonly Coin[]>([]);
  const [status, setStatus] = useState<'loading' | 'open' | 'complete' | 'failed'>('loading');
  const load = useLatest(
    (signal) =>
      ask(
        FETCH_SEARCHED_ASSET_DATA,
        { params: { assetTypes, userInput: '', forPriceAlert: true }, limit: PAGE, offset: coins.length },
        { tenant, signal },
      ),
    (answer) => {
      // a coin may come twice when the market changes between two pages
      const all = new Map([...coins, ...coinsIn(answer)].map((coin) => [coin.symbol, coin]));
      setCoins([...all.values()]);
      setStatus(all.size > coins.length ? 'open' : 'complete');
    },
    {
      failed: () => setStatus('failed'),
      repeats: true,
    },
  );
  const loadMore = () => {
    setStatus('loading');
    return load();
  };
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), []);
  return { coins, status, loadMore };
}

/** The list from which the coin of a price alert is picked. */
export function CoinPicker({ tab }: { tab: SearchTab }) {
  const { coins, status, loadMore } = useCoins(tab);
  const pick = ({ symbol, name, logo }: Coin, index: number) => {
    const event = { assetName: name, assetSymbol: symbol, assetType: 'Crypto', section: 'Search Result' };
    tab.log('assetCardClicked', { ...event, position: index + 1 });
    navigate('CREATE_PRICE_ALERT', { symbol, assetType: 'CRYPTO', name, coinIcon: logo });
  };
  return (
    <ScreenBody horizontalPadding="sm" topPadding="xs" bottomPadding="xl">
      <LongList
        items={coins}
        gap={8}
        keyOf={({ symbol }) => symbol}
        draw={(coin, index) => <AssetNameCard {...coin} type="crypto" onClick={() => pick(coin, index)} />}
      />
      {status === 'open' && <ListEnd count={coins.length} onReach={loadMore} />}
      {status === 'loading' && <Loading rows={coins.length ? 1 : 6} />}
      {status === 'failed' && <LayoutNodes nodes={[tryAgain(loadMore)]} />}
    </ScreenBody>
  );
}
