import { StyleSheet, View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';

export interface PinInputProps {
  numberOfPins: number;
  /** How many are typed. */
  numberOfActivePins?: number;
}

/** The most dots that are drawn, because a layout may ask for any number. No code is this long. */
const MOST = 12;

/** One dot for each digit of a PIN; the typed ones are filled. */
export const PinInput = widget<PinInputProps>(
  'PinInput',
  { required: ['numberOfPins'], fetched: { numberOfPins: 'number', numberOfActivePins: 'number' } },
  ({ numberOfPins, numberOfActivePins = 0 }) => {
    const { white, black03 } = useTheme().card;
    return (
      <View
        accessible
        role="img"
        accessibilityLabel={`${numberOfActivePins} of ${numberOfPins} digits entered`}
        style={styles.row}
      >
        {Array.from({ length: Math.min(numberOfPins, MOST) }, (_, i) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: each dot belongs to a place
            key={i}
            testID={`styled-pin-dot-${i}-test`}
            style={[styles.dot, { backgroundColor: i < numberOfActivePins ? white : black03 }]}
          />
        ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space(5), marginVertical: space(2) },
  dot: { width: space(5), height: space(5), borderRadius: 100 },
});
