import { View } from 'react-native';
import { Text, type TextProps } from '@/design-system/basics/Text';
import type { TextColour } from '@/design-system/theme/vocabulary';

export interface FieldNotesProps {
  subTextLeftLabel?: string;
  subTextLeftValue?: string;
  subTextLeftColor?: TextColour;
  subTextRight?: string;
  minMaxAccessLabel?: string;
  walletAccessLabel?: string;
}

const Note = (props: TextProps & { accessibilityLabel?: string; children: string }) => (
  <Text variant="label2" weight={700} {...props} />
);

/** Notes below a field that help to fill it in, such as a balance or limits. */
export function FieldNotes({ subTextLeftLabel, subTextLeftValue, subTextRight, ...props }: FieldNotesProps) {
  if (!subTextLeftLabel && !subTextRight) return null;
  const { minMaxAccessLabel, walletAccessLabel, subTextLeftColor } = props;
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
        gap: 4,
        marginTop: 8,
      }}
    >
      <View style={{ flexDirection: 'row', gap: 4 }}>
        <Note color="grey01_black04" accessibilityLabel={minMaxAccessLabel}>
          {subTextLeftLabel ?? ''}
        </Note>
        <Note color={subTextLeftColor} accessibilityLabel={walletAccessLabel}>
          {subTextLeftValue ?? ''}
        </Note>
      </View>
      <Note color="grey01_black04" accessibilityLabel={minMaxAccessLabel}>
        {subTextRight ?? ''}
      </Note>
    </View>
  );
}
