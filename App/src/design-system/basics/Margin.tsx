import { View } from 'react-native';
import { margins } from '@/design-system/theme/spacing';
import type { MarginKey } from '@/design-system/theme/vocabulary';

/** A gap between two siblings. Phones ignore `flexBasis` in a parent without a fixed height. */
export const Margin = ({ margin = 'md' }: { margin?: MarginKey }) => (
  <View style={{ width: margins[margin], height: margins[margin] }} />
);
