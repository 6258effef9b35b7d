import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Message } from '@/design-system/basics/Message';
import { Text } from '@/design-system/basics/Text';
import { AssetCard } from '@/design-system/financial/AssetCard';
import { childList, propsOf } from '@/design-system/frame/children';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import { ListEnd } from '@/design-system/screens/ListEnd';
import { LongList } from '@/design-system/screens/LongList';
import type { Place } from '@/sdui/core/nodeContext';
import { renderNode } from '@/sdui/core/renderNode';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { useOlderTransactions } from './useOlderTransactions';

export interface TransactionListProps {
  title?: string;
  /** "USST" for dollars. */
  asset?: string;
  fetchMore?: Place['fetchMore'];
  /** The first transactions are loading. */
  loading?: boolean;
  isRefreshing?: boolean;
}

const GAP = 8;
const Outlines = ({ count }: { count: number }) => (
  <View style={{ gap: GAP }}>
    {inOrder(Array.from({ length: count }), () => (
      <AssetCard isLoading />
    ))}
  </View>
);

const Nothing = () => (
  <View style={{ paddingVertical: 48 }}>
    <Message
      picture={<Icon name="history_white" size="lg" />}
      title="Nothing yet"
      words="Your transactions will appear here."
    />
  </View>
);

/** A list of transactions, each a card from the server. Older ones are loaded before the user reaches the end. */
export const TransactionList = widget<TransactionListProps>(
  'TransactionHistory',
  {},
  ({ title, asset, children, loading, isRefreshing, fetchMore }) => {
    const cards = childList(children);
    const last = cards.at(-1);
    const before = last && propsOf(last).created_at;
    const further = useOlderTransactions({ before, asset, fetchMore, isRefreshing });
    return (
      <>
        {!!title && (
          <View style={{ paddingBottom: 16 }}>
            <Text variant="header4" weight={700} accessibilityLabel="Transaction History">
              {title}
            </Text>
          </View>
        )}
        {cards.length ? (
          <LongList
            items={cards}
            keyOf={({ key }, i) => key ?? String(i)}
            draw={(card) => card}
            gap={GAP}
            footer={
              <View style={{ minHeight: 16, paddingTop: GAP }}>
                <ListEnd key={String(isRefreshing)} count={cards.length} onReach={further.ask} />
                {further.isAsking && <Outlines count={1} />}
                {further.hasFailed && renderNode(tryAgain(further.ask), 'failed')}
              </View>
            }
          />
        ) : loading === false ? (
          <Nothing />
        ) : (
          <Outlines count={10} />
        )}
      </>
    );
  },
);
