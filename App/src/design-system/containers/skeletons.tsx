import type { FunctionComponent } from 'react';
import { View } from 'react-native';
import type { ShimmerType } from '@/design-system/foundation/data/vocabulary';
import { Shimmer } from '@/design-system/foundation/Shimmer';

interface SkeletonProps {
  haveHeader: boolean;
  isStill?: boolean;
}

const Market = ({ isStill }: SkeletonProps) => (
  <View style={{ gap: 4, paddingHorizontal: 16, paddingTop: 16 }}>
    {Array.from({ length: 10 }, (_, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <Shimmer key={i} stoped={isStill} style={{ height: 80, borderRadius: 12 }} />
    ))}
  </View>
);

/** What stands for a screen while it loads. A screen without an entry shows its background alone. */
export const skeletons: Partial<Record<ShimmerType, FunctionComponent<SkeletonProps>>> = {
  market: Market,
};
