import { View } from 'react-native';
import { readChange } from '@/core/money/change';
import { Chip } from '@/design-system/basics/Chip';

export interface ChangeChipProps {
  /** In percent. */
  value: unknown;
  hideIcon?: boolean;
}

/** A change in percent on the colour of its direction. */
export function ChangeChip({ value, hideIcon }: ChangeChipProps) {
  const change = readChange(value);
  if (!change) return null;
  const { isUp, text } = change;
  return (
    <View style={{ flexDirection: 'row' }}>
      <Chip
        label={text}
        color={isUp ? 'green' : 'red'}
        icon={hideIcon ? undefined : isUp ? 'up_triangle_white' : 'down_triangle_white'}
        accessLabel={`${isUp ? 'Up' : 'Down'} ${text}`}
      />
    </View>
  );
}
