import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import type { TextLook } from '@/design-system/theme/textStyle';
import type { Size } from '@/design-system/theme/vocabulary';
import { readChange } from './figures';

export interface ChangeTextProps extends Omit<TextLook, 'color'> {
  /** In percent. Shown until the store has a change. */
  value?: unknown;
  /** Path of the live change in the store. */
  stateKey?: string;
  iconSize?: Size;
  accessibilityLabel?: string;
}

/** A change with its direction as an arrow and a colour. When it moves, nothing but this text repaints. */
export function ChangeText({ value, stateKey, iconSize = 'xxxxs', ...look }: ChangeTextProps) {
  const change = readChange(useLive(stateKey, value)) ?? readChange(value);
  if (!change) return null;
  const { isUp, text } = change;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
      <Icon name={isUp ? 'arrow_up_green' : 'arrow_down_red'} size={iconSize} />
      <Text
        variant="value4"
        weight={700}
        accessibilityLabel={`${isUp ? 'Up' : 'Down'} ${text}`}
        {...look}
        color={isUp ? 'marketUp' : 'marketDown'}
      >
        {text}
      </Text>
    </View>
  );
}
