import { FlashList } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useContext } from 'react';
import { Platform, type RefreshControlProps, ScrollView, View, type ViewProps } from 'react-native';
import { Rows } from './Rows';
import { ScrolledContext } from './scrolled';

export interface LongListProps<T> {
  items: readonly T[];
  keyOf: (item: T, index: number) => string;
  draw: (item: T, index: number) => ReactNode;
  /** What an item looks like: its view is used again for another one of that kind. */
  kindOf?: (item: T) => string | undefined;
  /** Pixels between two items. */
  gap?: number;
  /** Stands below the last item. */
  footer?: ReactElement;
  /** Where the list scrolls by itself. */
  refreshControl?: ReactElement<RefreshControlProps>;
}

/** The library draws twice as many pixels beyond the visible part. More of them cost a page its quick start. */
const AHEAD = 500;

/** A cell may tell its size when its row has just gone: the library then looks for a place that there is no more. */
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

/** Only what is near the screen gets as far as being drawn. */
const Row = <T,>({ item, index, draw, gap }: Pick<LongListProps<T>, 'draw'> & RowProps<T>) => (
  <View style={{ paddingTop: index ? gap : 0 }}>{draw(item, index)}</View>
);
interface RowProps<T> {
  item: T;
  index: number;
  gap: number;
}

/**
 * A list as long as it likes, in a page that scrolls or by itself. Only items near the screen exist. What comes or
 * goes above leaves those that the user sees where they are.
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
  const row = (item: T, index: number) => (
    // the state of one item must not show in the next one that gets its view
    <Row key={keyOf(item, index)} item={item} index={index} draw={draw} gap={gap} />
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
        // a browser keeps the place of a list that another screen covers, which the library loses
        <ScrollView {...scroller} style={{ flex: 1 }} refreshControl={refreshControl}>
          {rows}
        </ScrollView>
      ) : (
        <FlashList
          {...scroller}
          data={items}
          keyExtractor={keyOf}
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
