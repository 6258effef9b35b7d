import { View } from 'react-native';
import type { MarginKey } from './data/vocabulary';
import { margins } from './spacing';

/** A gap between two siblings, along the direction in which their parent lays them out. */
export const Margin = ({ margin = 'md' }: { margin?: MarginKey }) => (
  <View style={{ flexBasis: margins[margin] }} />
);
