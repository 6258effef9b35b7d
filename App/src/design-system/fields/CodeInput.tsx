import { StyleSheet, TextInput, View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { widget } from '@/design-system/frame/widget';
import { textStyle } from '@/design-system/theme/textStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextColour } from '@/design-system/theme/vocabulary';

export interface CodeInputProps {
  value?: string;
  placeholder?: string;
  /** Of the text and of the placeholder. */
  color?: TextColour;
  onChange?: (text: string) => unknown;
  /** Submits the code. While `isLoading` is set the arrow is a spinner. */
  onPillClick?: () => unknown;
  inputLabelAccessLabel?: string;
  pillsLabelAccessLabel?: string;
}

/** A field for a code, such as that of a voucher, with an arrow that submits it. */
export const CodeInput = widget<CodeInputProps>(
  'CodeInput',
  {},
  ({ value, placeholder, color = 'black_white', onChange, onPillClick, isLoading, ...props }) => {
    const { theme } = useTheme();
    const look = textStyle({ variant: 'title1', weight: 800, color }, theme);
    return (
      <Card color="white" p="xsm" pl="sm" testId={props.testId}>
        <View style={styles.row}>
          <TextInput
            allowFontScaling={false}
            accessibilityLabel={props.inputLabelAccessLabel ?? placeholder}
            value={value}
            placeholder={placeholder}
            placeholderTextColor={look.color}
            onChangeText={onChange}
            onSubmitEditing={onPillClick && (() => onPillClick())}
            style={[look, styles.field]}
          />
          <Pills
            variant="quinary"
            size="lg"
            icon="right_arrow_white"
            iconSize="xxs"
            isLoading={isLoading}
            showActivityIndicator
            accessibilityLabel={props.pillsLabelAccessLabel ?? 'Submit'}
            onClick={onPillClick && (() => onPillClick())}
          />
        </View>
      </Card>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1, minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
