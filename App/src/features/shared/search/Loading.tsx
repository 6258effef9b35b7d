import { View } from 'react-native';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { space } from '@/design-system/theme/spacing';

/** Placeholders for rows that are loading, with the height of real rows. */
export const Loading = ({ rows }: { rows: number }) => (
  <View style={{ gap: 8 }}>
    {Array.from({ length: rows }, (_, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <Shimmer key={i} style={{ height: space(17.5), borderRadius: 12 }} />
    ))}
  </View>
);
