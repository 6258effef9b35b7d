import { createElement, useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { CoverContext, useFocused } from '@/core/react/focus';
import { GET_REWARDS_LAYOUT } from '@/data/catalogue/engagement';
import { useStore } from '@/data/store/useStore';
import { CustomViewHOC } from '@/design-system/screens/CustomViewHOC';
import { InvertedRadius } from '@/design-system/screens/InvertedRadius';
import { useTheme } from '@/design-system/theme/useTheme';
import { loadReferral } from '@/features/engagement/invite/referral';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { CardList } from './CardList';
import { OpenCard } from './OpenCard';
import { useReferCard } from './referCard';

const request = {
  document: GET_REWARDS_LAYOUT,
  variables: { params: { start: 0, count: 6, version: 'v2' } },
};
const body = { shimmerType: 'rewards', bottomPadding: 'xxxl' } as const;

/** The list of scratch cards, which the app adds below the server's page. */
const listOf = (round: number): LayoutNode => ({
  type: 'cardContainer',
  uid: 'rewardCards',
  attributes: { radius: 'zero', children: createElement(CardList, { round }) },
});

const inBlack = (node: LayoutNode): LayoutNode =>
  node.type === 'text' ? { ...node, attributes: { ...node.attributes, color: 'black01' } } : node;

/** What the user has won, as a tab of the app. */
export function Rewards() {
  const page = useServerPage(request);
  const { layout, answer, refresh } = page;
  const { theme } = useTheme();
  const withOffer = useReferCard();
  useEffect(() => void loadReferral(), []);

  const { isPicked, card } = useStore(({ rewards }) => ({
    isPicked: rewards.isModalVisible,
    card: rewards.additionalData,
  }));
  const isCovered = useContext(CoverContext);
  // other pages can pick a card, too: it opens once this tab is in front
  const isOpen = useFocused() && !isCovered && isPicked;

  const [round, setRound] = useState(0);
  const [isOld, setOld] = useState(false);
  const reload = useEffectEvent(() => {
    setOld(false);
    setRound(round + 1);
    void refresh('changed');
  });
  useEffect(() => {
    if (isOld && !isOpen) reload();
  }, [isOld, isOpen]);

  const shown = useMemo(() => {
    if (!layout) return undefined;
    const nodes = withOffer(layout.nodes);
    return { ...layout, nodes: [...(theme === 'light' ? nodes.map(inBlack) : nodes), listOf(round)] };
  }, [layout, withOffer, theme, round]);
  return (
    <CustomViewHOC>
      <PageView page={{ ...page, layout: shown }} body={body} />
      <InvertedRadius />
      {isOpen && <OpenCard card={card} events={answer.logServiceEvent} onChange={() => setOld(true)} />}
    </CustomViewHOC>
  );
}
