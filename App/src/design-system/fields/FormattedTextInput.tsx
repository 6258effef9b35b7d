import { createRef, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { putCaret, textBeforeCaret } from '@/core/platform/caret';
import { own } from '@/core/records';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type {
  FormattedInputSpacing,
  InputVariant,
  KeyboardAppearance,
} from '@/design-system/theme/vocabulary';
import { Field } from './Field';

export interface FormattedTextInputProps {
  maxLength: number;
  /** How many characters each group has. Every group has a field of its own; "zero" means a single field. */
  spacing?: FormattedInputSpacing;
  value?: string;
  placeholder?: string;
  placeHolderAccessLabel?: string;
  type?: InputVariant;
  keyboardAppearance?: KeyboardAppearance;
  /** Gets the whole text. */
  onChange?: (text: string) => void;
}

const groupSizes = { zero: 0, two: 2, four: 4 };
const CHARACTER = 24;
const withoutSpaces = (text: string) => text.replace(/\s/g, '');

/** The position in `text` at which the newly typed part ends. */
function endOfChange(before: string, text: string): number {
  let same = 0;
  while (same < text.length && text[same] === before[same]) same++;
  let end = text.length;
  const moved = before.length - text.length;
  while (end > same && end + moved > same && text[end - 1] === before[end + moved - 1]) end--;
  return end;
}

/** A large field for a code of fixed length, whose groups are typed and pasted as one text. */
export const FormattedTextInput = widget<FormattedTextInputProps>(
  'FormattedTextInput',
  { required: ['maxLength'], fetched: { maxLength: 'number' } },
  ({ maxLength, placeholder, onChange, fail, ...props }) => {
    const given: unknown = props.value ?? '';
    const isText = typeof given === 'string' || typeof given === 'number';
    const value = isText ? String(given) : '';
    const report = useEffectEvent(() => fail('getValueFragments'));
    useEffect(() => {
      if (!isText) report();
    }, [isText]);
    const size = own(groupSizes, props.spacing) || maxLength;
    const [fields] = useState(() =>
      Array.from({ length: Math.ceil(maxLength / size) }, () => createRef<TextInput>()),
    );
    const focus = (group: number) => fields[group]?.current?.focus();

    const change = (group: number, text: string) => {
      const start = group * size;
      const shown = value.slice(start, start + size);
      const next = value.slice(0, start) + text + value.slice(start + size);
      // a full code accepts nothing more in its middle, because its end would be lost
      if (next.length > maxLength && value.length === maxLength) return;
      const typed = textBeforeCaret(fields[group]?.current ?? null);
      const length = typed === undefined ? endOfChange(shown, text) : withoutSpaces(typed).length;
      onChange?.(next.slice(0, maxLength));
      // the rest of the code moves between the groups, and the caret stays behind what was typed
      const caret = Math.min(start, value.length) + length;
      const place = Math.min(Math.floor(caret / size), fields.length - 1);
      focus(place);
      putCaret(fields[place]?.current ?? null, caret - place * size);
    };
    return (
      <View style={{ height: space(14), flexDirection: 'row' }}>
        {!value && !!placeholder && (
          <View style={styles.placeholder}>
            <Text variant="header2" color="grey01_black04" accessibilityLabel={props.placeHolderAccessLabel}>
              {placeholder}
            </Text>
          </View>
        )}
        {fields.map((field, group) => {
          const length = Math.min(size, maxLength - group * size);
          const shown = value.slice(group * size, group * size + length);
          const name = props.accessibilityLabel ?? placeholder ?? 'Code';
          const isAlone = fields.length === 1;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a group is known by its place
            <View key={group} style={[styles.group, isAlone ? styles.alone : { width: CHARACTER * length }]}>
              <Field
                ref={field}
                value={shown}
                isOwned
                format={withoutSpaces}
                type={props.type}
                fontSize="xl"
                paddingHorizontal={0}
                keyboardAppearance={props.keyboardAppearance}
                accessibilityLabel={isAlone ? name : `${name}, part ${group + 1} of ${fields.length}`}
                testId={isAlone ? 'formatted-input-test' : `formatted-input-test-${group}`}
                onChange={(text) => change(group, text)}
                onKeyPress={(event) => {
                  if (event.nativeEvent.key !== 'Backspace' || shown || !group) return;
                  // otherwise a browser would also delete a character in the group before
                  event.preventDefault();
                  focus(group - 1);
                }}
              />
            </View>
          );
        })}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  placeholder: { position: 'absolute', height: '100%', justifyContent: 'center', pointerEvents: 'none' },
  group: { flexDirection: 'row' },
  alone: { flex: 1 },
});
