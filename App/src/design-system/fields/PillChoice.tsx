import { View } from 'react-native';
import { Grid } from '@/design-system/basics/Grid';
import { Pills } from '@/design-system/basics/Pills';
import { space } from '@/design-system/theme/spacing';
import { Caption } from './ChoiceRow';

interface PillChoiceProps {
  label: string;
  options: readonly { label: string; value: string }[];
  columns: number;
  /** Nothing while there is no choice yet. */
  value: string | undefined;
  onSelect: (value: string) => void;
}

/** A question with a few possible answers, which all can be seen. */
export const PillChoice = ({ label, options, columns, value, onSelect }: PillChoiceProps) => (
  <View role="group" accessibilityLabel={label} style={{ gap: 8 }}>
    <Caption>{label}</Caption>
    {/* the grid leaves half a gap at its sides, too */}
    <View style={{ margin: -space(1) }}>
      <Grid numColumns={columns}>
        {options.map((option) => (
          <Pills
            key={option.value}
            label={option.label}
            variant="secondary"
            size="lg"
            isFluid
            isActive={option.value === value}
            onClick={() => onSelect(option.value)}
          />
        ))}
      </Grid>
    </View>
  </View>
);
