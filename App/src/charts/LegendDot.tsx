import { View } from 'react-native';

/** Tells in a legend which colour is meant. */
export const LegendDot = ({ colour, size }: { colour: string | undefined; size: number }) => (
  // in the middle of the first line of its text
  <View style={{ height: 16, justifyContent: 'center' }}>
    <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: colour }} />
  </View>
);
