import { View } from 'react-native';
import { Grid } from '@/design-system/basics/Grid';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { ListEnd } from '@/design-system/screens/ListEnd';
import { space } from '@/design-system/theme/spacing';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes, useLayoutNodes } from '@/sdui/page/LayoutNodes';
import { useCards } from './cards';

const outline = { width: '49%', height: 160, borderRadius: 12 } as const;

/** The scratch cards in two columns; further ones come as the user scrolls. */
export function CardList({ round }: { round: number }) {
  const { cards, status, loadMore, retry } = useCards(round);
  const elements = useLayoutNodes(cards);
  return (
    <>
      {elements.length > 0 && (
        <View style={{ marginHorizontal: -space(1) }}>
          <Grid horizontalGap={8} verticalGap={8}>
            {elements}
          </Grid>
        </View>
      )}
      {status === 'open' && <ListEnd count={cards.length} onReach={loadMore} />}
      {status === 'loading' && (
        <View aria-busy style={{ flexDirection: 'row', justifyContent: 'space-between', paddingTop: 4 }}>
          <Shimmer style={outline} />
          <Shimmer style={outline} />
        </View>
      )}
      {status === 'failed' && <LayoutNodes nodes={[tryAgain(retry)]} />}
    </>
  );
}
