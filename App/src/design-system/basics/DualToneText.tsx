import { StyleSheet, View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { Text } from './Text';

export interface DualToneTextProps {
  variant?: TextVariant;
  frontColor?: TextColour;
  backColor?: TextColour;
}

/** A title with a coloured edge at its left: the same words lie behind it, a little to the side. */
export const DualToneText = widget<DualToneTextProps>(
  'DualToneText',
  { required: ['children'] },
  ({ children, variant = 'header1', frontColor, backColor = 'green09' }) => (
    <View>
      <View aria-hidden>
        <Text variant={variant} weight={800} color={backColor}>
          {children}
        </Text>
      </View>
      <View style={styles.front}>
        <Text variant={variant} weight={800} color={frontColor}>
          {children}
        </Text>
      </View>
    </View>
  ),
);

const styles = StyleSheet.create({ front: { position: 'absolute', top: 0, left: space(1) } });
