import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { useLatest } from '@/core/react/useLatest';
import { type AnyRecord, equalShare, recordsIn } from '@/core/records';
import { keptAnswer } from '@/core/storage/keptAnswer';
import { Storage } from '@/core/storage/storage';
import { GET_PORTFOLIO_COINS } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { store } from '@/data/store/store';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { space } from '@/design-system/theme/spacing';
import { ScreenContext } from '@/sdui/core/nodeContext';
import { useDrawable } from '@/sdui/core/nodeQuery';
import { renderNode } from '@/sdui/core/renderNode';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import type { PageState } from '@/sdui/page/pageState';
import { SetReduxComponentState } from '@/sdui/widgets/StateWidgets';
import { type CoinTab, CoinTabs } from './CoinTabs';

/** Key of the stored list. It is also written while the app starts, before the PIN is typed. */
const KEPT = 'coinListData';
const FIELD = 'fetchPortfolioCoinList';

const nodesIn = (answer: unknown): readonly LayoutNode[] | undefined =>
  Array.isArray(answer) ? recordsIn(answer) : undefined;

/** The stored list first, then the fresh one from the backend. */
function useCoinList() {
  const [nodes, setNodes] = useState(() => nodesIn(keptAnswer<AnyRecord>(KEPT)?.[FIELD]));
  const [hasFailed, setFailed] = useState(false);
  const load = useLatest(
    (signal) => {
      const { userId } = store.getState().user;
      const params = { userId, assetClass: 'CRYPTO', isSuperAppHome: false };
      return ask(GET_PORTFOLIO_COINS, { params }, { signal });
    },
    (answer) => {
      const fresh = nodesIn(answer);
      setFailed(!fresh);
      if (!fresh) return;
      Storage.writeJson(KEPT, { [FIELD]: fresh });
      setNodes((held) => equalShare(held, fresh));
    },
    {
      failed: () => setFailed(true),
      repeats: true,
    },
  );
  return { nodes, hasFailed, load };
}

/** The placeholder has side margins of its own, so this takes back those of the page. */
const outline = (
  <View style={{ marginHorizontal: -space(4) }}>
    <Skeleton type="market" />
  </View>
);

/** The user's coins and leveraged positions. They are loaded again whenever the surrounding page is refreshed. */
export function CoinsList() {
  const { nodes: known, hasFailed, load } = useCoinList();
  // wait until all nodes can be drawn, or the content below would jump up for a moment
  const nodes = useDrawable(known);
  const { refresh } = useContext(ScreenContext);
  const fetch = useEffectEvent(() => void load());
  useEffect(() => fetch(), []);
  useEffect(() => {
    if (refresh) fetch();
  }, [refresh]);

  if (!nodes) return hasFailed && !known ? renderNode(tryAgain(load), 'failed') : outline;
  const [list, state] = nodes;
  const tabs = list?.attributes?.tabs;
  return (
    <View>
      <SetReduxComponentState {...(state?.attributes as PageState | undefined)} />
      {Array.isArray(tabs) ? <CoinTabs tabs={tabs as readonly CoinTab[]} /> : <LayoutNodes nodes={nodes} />}
    </View>
  );
}
