import { View } from 'react-native';
import { type Change, spokenChange } from '@/core/money/change';
import { Chip } from '@/design-system/basics/Chip';

export interface ChangeChipProps {
  /** Without it, nothing is drawn. */
  change: Change | undefined;
  hideIcon?: boolean;
}

const looks = {
  '1': { color: 'green', icon: 'up_triangle_white' },
  '0': { color: 'grey', icon: undefined },
  '-1': { color: 'red', icon: 'down_triangle_white' },
} as const;

/** A change in percent on the colour of its direction. */
export function ChangeChip({ change, hideIcon }: ChangeChipProps) {
  if (!change) return null;
  const { color, icon } = looks[change.direction];
  return (
    <View style={{ flexDirection: 'row' }}>
      <Chip
        label={change.text}
        color={color}
        icon={hideIcon ? undefined : icon}
        accessLabel={spokenChange(change)}
      />
    </View>
  );
}
