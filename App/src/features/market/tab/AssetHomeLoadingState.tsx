import { type DimensionValue, View, type ViewStyle } from 'react-native';
import { Shimmer } from '@/design-system/basics/Shimmer';

const block = (width: DimensionValue, height: number, borderRadius = 12): ViewStyle => ({
  width,
  height,
  borderRadius,
});
const many = (count: number, piece: ViewStyle) => Array.from({ length: count }, () => piece);

/** The rows of placeholder blocks, from top to bottom. */
const rows: readonly { above: number; blocks: readonly ViewStyle[]; isApart?: true }[] = [
  { above: 32, blocks: [block(50, 30), block(156, 30), block(50, 30)], isApart: true },
  { above: 32, blocks: many(2, block(300, 95)) },
  { above: 40, blocks: many(5, block(84, 44)) },
  { above: 32, blocks: [block('100%', 126)] },
  { above: 32, blocks: [block('100%', 76)] },
];

/** The placeholder for the home of an asset class while it loads. */
export const AssetHomeLoadingState = () => (
  <View aria-busy style={{ flex: 1, overflow: 'hidden' }}>
    <View style={{ paddingHorizontal: 16 }}>
      {rows.map(({ above, blocks, isApart }) => (
        <View
          key={blocks[0]?.height?.toString()}
          style={{
            flexDirection: 'row',
            marginTop: above,
            gap: 8,
            justifyContent: isApart && 'space-between',
          }}
        >
          {blocks.map((look, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never move
            <Shimmer key={i} style={[look, { flexShrink: 0 }]} />
          ))}
        </View>
      ))}
    </View>
    <Shimmer style={[block('100%', 478, 32), { marginTop: 32 }]} />
  </View>
);
