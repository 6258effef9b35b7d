import { View } from 'react-native';
import { margins } from '@/design-system/theme/spacing';
import type { MarginKey } from '@/design-system/theme/vocabulary';

/** A gap between two siblings, along the direction in which their parent lays them out. */
export const Margin = ({ margin = 'md' }: { margin?: MarginKey }) => (
  <View style={{ flexBasis: margins[margin] }} />
);
