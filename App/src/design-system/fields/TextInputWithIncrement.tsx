/*
 * Wraps `TextInput` and fills its `after` slot with a minus and a plus button. A press leaves the
 * text alone: it calls `onDecrement` or `onIncrement` with `STEP`, and the owner has to supply the
 * new value. Each button can be disabled by a prop or through a path in the store.
 */
import { View } from 'react-native';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { Controls, type Place } from './Controls';
import { STEP, StepButton, type Stepping } from './StepButton';
import { TextInput, type TextInputProps } from './TextInput';

export interface TextInputWithIncrementProps extends TextInputProps, Stepping, Place {
  /**
   * Becomes the `labelColor` of the field, unless `labelColor` itself is passed.
   */
  titleColor?: TextColour;
  /** Store paths that switch off a button as well. */
  stateAttributes?: { incrementDisabled?: string; decrementDisabled?: string };
}

/** A field for a number, with buttons at its end that ask for a step. Its owner changes the value. */
export const TextInputWithIncrement = widget<TextInputWithIncrementProps>(
  'TextInputWithIncrement',
  { fetched: { value: 'text' } },
  ({ titleColor, hasDecrement = true, hasIncrement = true, stateAttributes = {}, ...props }) => {
    // `input` is spread after the defaults for colour, type and length, so an owner can replace
    // these. It stands before `after`, so an `after` of the owner gives way to the buttons.
    const { top, right, bottom, left, onDecrement, onIncrement, ...input } = props;
    // One source is enough: a prop of true disables the button even while the store says false.
    const isLeast = useLive(stateAttributes.decrementDisabled, false) || props.decrementDisabled;
    const isMost = useLive(stateAttributes.incrementDisabled, false) || props.incrementDisabled;
    const { card } = useTheme();
    return (
      <TextInput
        labelColor={titleColor}
        inputType="number"
        maxLength={10}
        {...input}
        after={
          <Controls side="right" {...{ top, right, bottom, left }}>
            {hasDecrement && <StepButton sign="-" isDisabled={isLeast} onClick={() => onDecrement?.(STEP)} />}
            {hasIncrement && (
              <>
                <View style={{ width: 2, height: 20, marginHorizontal: 9, backgroundColor: card.black02 }} />
                <StepButton sign="+" isDisabled={isMost} onClick={() => onIncrement?.(STEP)} />
              </>
            )}
          </Controls>
        }
      />
    );
  },
);
