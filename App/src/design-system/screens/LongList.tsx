import { FlashList } from '@shopify/flash-list';
import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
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
}

/** Pixels beyond the visible part in which items exist already. */
const AHEAD = 2000;

/** A list as long as it likes, in a page that scrolls or by itself. Only items near the screen exist. */
export function LongList<T>({ items, keyOf, draw, kindOf, gap = 0 }: LongListProps<T>) {
  const row = (item: T, index: number) => (
    // the state of one item must not show in the next one that gets its view
    <View key={keyOf(item, index)} style={{ paddingTop: index ? gap : 0 }}>
      {draw(item, index)}
    </View>
  );
  if (useContext(ScrolledContext)) return <Rows>{items.map(row)}</Rows>;
  return (
    <ScrolledContext value>
      <FlashList
        data={items}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={({ item, index }) => row(item, index)}
        drawDistance={AHEAD}
        showsVerticalScrollIndicator={false}
      />
    </ScrolledContext>
  );
}
