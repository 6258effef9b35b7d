import { View } from 'react-native';
import { isSame } from '@/core/records';
import { Grid } from '@/design-system/basics/Grid';
import { Pills } from '@/design-system/basics/Pills';
import { space } from '@/design-system/theme/spacing';
import { Caption } from './ChoiceRow';

interface AnswerPillsProps {
  options?: readonly { label: string; value: string }[];
  columns: number;
  /** Nothing while there is no choice yet. */
  value: string | undefined;
  /** Without it, nothing can be chosen. */
  onSelect: ((value: string) => void) | undefined;
}

/** The pills of a `PillChoice` without its caption, for a question that needs more text. */
export const AnswerPills = ({ options = [], columns, value, onSelect }: AnswerPillsProps) => (
  // cancels the half gap that the grid leaves at its sides
  <View style={{ margin: -space(1) }}>
    <Grid numColumns={columns}>
      {options.map((option) => (
        <Pills
          key={option.value}
          label={option.label}
          variant="secondary"
          size="lg"
          isFluid
          // backends may write the values as numbers
          isActive={isSame(option.value, value)}
          onClick={onSelect && (() => onSelect(String(option.value)))}
        />
      ))}
    </Grid>
  </View>
);

/** A question with a few possible answers, all of which are visible. */
export const PillChoice = ({ label, ...answers }: AnswerPillsProps & { label: string }) => (
  <View role="group" accessibilityLabel={label} style={{ gap: 8 }}>
    <Caption>{label}</Caption>
    <AnswerPills {...answers} />
  </View>
);
