import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { widget } from '@/design-system/frame/widget';
import { textStyles } from '@/design-system/theme/typography';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { Field } from './Field';

export interface CodeInputProps {
  value?: string;
  placeholder?: string;
  /** Colour of the text and of the placeholder. */
  color?: TextColour;
  onChange?: (text: string) => unknown;
  /** The owner updates `value` from the first key on. */
  isOwned?: boolean;
  /** Submits the code. While `isLoading` is set the arrow is a spinner, and the code stays as it is. */
  onPillClick?: () => unknown;
  inputLabelAccessLabel?: string;
  pillsLabelAccessLabel?: string;
}

/** A field for a code, such as that of a voucher, with an arrow that submits it. */
export const CodeInput = widget<CodeInputProps>(
  'CodeInput',
  {},
  ({ value, placeholder, color = 'black_white', onChange, onPillClick, isLoading, ...props }) => (
    <Card color="white" p="xsm" pl="sm" testId={props.testId}>
      <View style={styles.row}>
        <Field
          value={value}
          placeholder={placeholder}
          color={color}
          placeholderColor={color}
          textSize={textStyles.title1.fontSize}
          paddingHorizontal={0}
          removeInputBoxHeight
          accessibilityLabel={props.inputLabelAccessLabel ?? placeholder ?? 'Code'}
          onChange={onChange}
          isOwned={props.isOwned}
          isDisabled={isLoading}
          onSubmit={onPillClick}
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
  ),
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
