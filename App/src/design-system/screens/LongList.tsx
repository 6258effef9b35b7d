import { FlashList } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useContext } from 'react';
import { Platform, type RefreshControlProps, ScrollView, View, type ViewProps } from 'react-native';
import { distinct } from '@/core/lists';
import { Rows } from './Rows';
import { ScrolledContext } from './scrolled';

export interface LongListProps<T> {
  items: readonly T[];
  /** Names an item. Several may have the same name. */
  keyOf: (item: T, index: number) => string;
  draw: (item: T, index: number) => ReactNode;
  /** The kind of an item. The view of an item is only reused for items of the same kind. */
  kindOf?: (item: T) => string | undefined;
  /** Pixels between two items. */
  gap?: number;
  /** Stands below the last item. */
  footer?: ReactElement;
  /** Only for a list that scrolls by itself. */
  refreshControl?: ReactElement<RefreshControlProps>;
}

/**
 * How many pixels to draw beyond the visible part; the library draws twice as many. With more, the page would start
 * more slowly.
 */
const AHEAD = 500;

/**
 * A cell may report its size just after its row has gone. The library then throws, because it looks for a place that no
 * longer exists.
 */
const Cell = ({ onLayout, ...props }: ViewProps) => (
  <View
    {...props}
    onLayout={(event) => {
      try {
        onLayout?.(event);
      } catch {}
    }}
  />
);

const scroller = { keyboardShouldPersistTaps: 'handled', showsVerticalScrollIndicator: false } as const;

/** A component of its own, so that `draw` only runs for items near the screen. */
const Row = <T,>({ item, index, draw, gap }: Pick<LongListProps<T>, 'draw'> & RowProps<T>) => (
  <View style={{ paddingTop: index ? gap : 0 }}>{draw(item, index)}</View>
);
interface RowProps<T> {
  item: T;
  index: number;
  gap: number;
}

/**
 * A list of any length, which scrolls with its page or by itself. Only items near the screen are rendered. Items that
 * are added or removed above do not move the visible ones.
 */
export function LongList<T>({
  items,
  keyOf,
  draw,
  kindOf,
  gap = 0,
  footer,
  refreshControl,
}: LongListProps<T>) {
  const keys = distinct(items.map(keyOf));
  const row = (item: T, index: number) => (
    // keyed, so that an item does not get the state of the one whose view it reuses
    <Row key={keys[index]} item={item} index={index} draw={draw} gap={gap} />
  );
  const isScrolled = useContext(ScrolledContext);
  const rows = (isScrolled || Platform.OS === 'web') && (
    <>
      <Rows>{items.map(row)}</Rows>
      {footer}
    </>
  );
  if (isScrolled) return rows;
  return (
    <ScrolledContext value>
      {rows ? (
        // in a browser, the library would lose the scroll position while another screen covers the list
        <ScrollView {...scroller} style={{ flex: 1 }} refreshControl={refreshControl}>
          {rows}
        </ScrollView>
      ) : (
        <FlashList
          {...scroller}
          data={items}
          keyExtractor={(_, index) => keys[index]!}
          getItemType={kindOf}
          CellRendererComponent={Cell}
          renderItem={({ item, index }) => row(item, index)}
          ListFooterComponent={footer}
          refreshControl={refreshControl}
          drawDistance={AHEAD}
        />
      )}
    </ScrolledContext>
  );
}
