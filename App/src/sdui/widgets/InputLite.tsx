/*
 * Draws a row with a label, a text field and optional step buttons, and an error line below it.
 * Properties are layered: results of `attributesFromRedux` cover the given ones, and
 * `specificConditions` then adds a look for the label and a message for the error line. The values
 * of the steps are computed ahead of any press, so a button without one can be disabled. A press
 * only reports its value to the caller, whereas typed text goes through `useStoredText`.
 */
import { Pressable, View } from 'react-native';
import {
  type Conditions,
  expressionAttributes,
  namesIn,
  resolveCustomExpression,
  updateAttributesBasedOnConditions,
} from '@/core/expressions/attributes';
import { textOf } from '@/core/expressions/values';
import { roundAmount } from '@/core/money/decimal';
import { type Get, useTracked } from '@/core/react/tracked';
import { type AnyRecord, isRecord } from '@/core/records';
import { withoutNull } from '@/core/withoutNull';
import { Icon } from '@/design-system/basics/Icon';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { Field } from '@/design-system/fields/Field';
import { FieldError } from '@/design-system/fields/FieldError';
import { StepButton } from '@/design-system/fields/StepButton';
import { useStoredText } from '@/design-system/fields/useStoredText';
import { TouchArea } from '@/design-system/frame/TouchArea';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { InputVariant, TextColour } from '@/design-system/theme/vocabulary';
import { useStateExpressions } from './useStateExpressions';

interface LabelProps {
  label?: string;
  labelColor?: TextColour;
  /** With options, the label becomes a switch: each press chooses the next one. */
  switchOptions?: readonly { key: string; label: string }[];
  selectedOption?: string;
  /**
   * Gets the key of the option to change to. The label moves on only when `selectedOption` comes
   * back changed.
   */
  onSwitchClick?: (key: string) => unknown;
}

/** Called with the new value when the user presses a step button. */
type Step = (stepped: { value: unknown; error: '' }) => unknown;

export interface InputLiteProps extends LabelProps {
  value?: string;
  stateKey?: string;
  onChange?: (text: string) => unknown;
  placeholder?: string;
  isDisabled?: boolean;
  type?: InputVariant;
  maxLength?: number;
  autoFocus?: boolean;
  /** The amount is in rupees. */
  prefix?: boolean;
  isHide?: boolean;
  /** Choose attributes for the label, and `errorAttributes` for what is said under the field. */
  specificConditions?: Conditions;
  /**
   * Basic look of the error line; what the conditions choose is spread over it and wins.
   */
  errorAttributes?: TextProps;
  /** Buttons beside the field, with a value of their own between them. */
  increDecre?: boolean;
  /**
   * Only shown between the two buttons. It plays no part in computing the steps, which come from
   * the expressions below.
   */
  increDecreValue?: string;
  incrementExpression?: string;
  decrementExpression?: string;
  /**
   * Shared by both buttons, so only the value tells which one was pressed. A numeric result
   * arrives here as a number, unlike at `onIncreDecreInputClick`, where it has been through
   * `roundAmount` once more, as an amount for the field.
   */
  onIncreDecreClick?: Step;
  /** Buttons around the field. */
  increDecreWithInput?: boolean;
  increDecreWithInputIncrementExpression?: string;
  increDecreWithInputDecrementExpression?: string;
  onIncreDecreInputClick?: Step;
  /**
   * An expression over the component state for each property. Its value takes the property's place, unless it is empty.
   */
  attributesFromRedux?: AnyRecord;
}

/** What the conditions choose for the label, and for the complaint. Nothing where one of them cannot be computed. */
function chosenBy(conditions: Conditions = {}, get: Get): { look?: TextProps; error?: AnyRecord } {
  // The names used anywhere in the conditions are collected once, and serve both the choice itself
  // and the expressions inside the chosen `errorAttributes`.
  const names = namesIn(conditions);
  try {
    // `errorAttributes` is split off because everything left in `look` is spread onto the label.
    const { errorAttributes, ...look } = updateAttributesBasedOnConditions(conditions, names, get);
    return {
      look,
      error: isRecord(errorAttributes) ? expressionAttributes(errorAttributes, names, get) : {},
    };
  } catch {
    // With neither part present, the label keeps its ordinary look, the message is empty and the
    // field is not marked invalid.
    return {};
  }
}

/** The value of a step, without the noise of binary fractions. Nothing where there is none to report. */
function stepped(expression: string | undefined, get: Get): unknown {
  // Undefined is the signal for "no step" throughout: the button that gets it is disabled.
  if (!expression) return undefined;
  try {
    const value = resolveCustomExpression(expression, namesIn(expression), get);
    // A result that is not a number, such as a text, is reported untouched.
    if (typeof value !== 'number') return value;
    // In binary fractions 0.1 + 0.2 gives 0.30000000000000004, which the rounding brings back to
    // 0.3. NaN and the infinities, as from a division by zero, count as no step.
    return Number.isFinite(value) ? Number(roundAmount(value, 10)) : undefined;
  } catch {
    // A broken expression disables its own button and leaves the rest of the row working.
    return undefined;
  }
}

function Label({ label = '', labelColor = 'grey12', switchOptions = [], ...props }: LabelProps & TextProps) {
  const { selectedOption, onSwitchClick, ...look } = props;
  // Gives -1 when no option has the selected key. The text is then empty and the next option is
  // the first, since (-1 + 1) % length is 0.
  const at = switchOptions.findIndex(({ key }) => key === selectedOption);
  // Once there are options, `label` is ignored, even if none of them is selected.
  const text = switchOptions.length ? (switchOptions[at]?.label ?? '') : label;
  const words = (
    <Text color={labelColor} mt="1b" ml="1b" {...look}>
      {text}
    </Text>
  );
  // Wraps around: with three options and the last selected, (2 + 1) % 3 is 0. Without options the
  // remainder is NaN, the lookup finds nothing, and the plain words are returned instead of a
  // switch.
  const next = switchOptions[(at + 1) % switchOptions.length];
  if (!next) return words;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${text}, change to ${next.label}`}
      onPress={() => onSwitchClick?.(next.key)}
      style={({ pressed }) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: space(1),
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <TouchArea />
      {words}
      <Icon name="sort_blue" size="xxs" />
    </Pressable>
  );
}

/** A row with a label and a value, whose parts follow expressions over the component state. */
export const InputLite = widget<InputLiteProps>('InputLite', {}, (given) => {
  // Read from the given properties, so an expression cannot supply either of these two.
  const { attributesFromRedux, specificConditions } = given;
  const values = Object.entries(useStateExpressions(attributesFromRedux));
  // Keeps 0 as a real value but drops empty text, null, false and NaN, so the given property stays
  // in force for those. A false result therefore does not replace a given true.
  const resolved = Object.fromEntries(values.filter(([, value]) => value || value === 0));
  const props: InputLiteProps = { ...given, ...resolved };
  const { look, error } = useTracked((get) => chosenBy(specificConditions, get));
  // In both pairs index 0 is the step down and index 1 the step up. The expressions are read from
  // the merged `props`, so they may themselves be results of `attributesFromRedux`.
  const steps = useTracked((get) => ({
    beside: [stepped(props.decrementExpression, get), stepped(props.incrementExpression, get)],
    around: [
      stepped(props.increDecreWithInputDecrementExpression, get),
      stepped(props.increDecreWithInputIncrementExpression, get),
    ],
  }));
  // The field shows this text unless an expression yielded a `value`, which then takes precedence.
  // Typing goes to `change` in either case.
  const { text, change } = useStoredText(given);
  // Stands after the last hook because React needs the same hooks in each render, and `isHide` can
  // change with the state.
  if (props.isHide) return null;

  // these hold for the value and for its label
  const { color: labelColor = props.labelColor, variant = 'body', weight = 700 } = resolved as TextProps;
  // The two arrangements are independent and may be on together. The compact one narrows the field
  // to 88 and lowers it to 36.
  const { increDecre: isStepped, increDecreWithInput: isCompact, label, switchOptions } = props;
  // The value is fixed when the row is drawn, so a press reports what was computed for the state
  // on screen. The empty `error` goes with each report.
  const button = (sign: '-' | '+', value: unknown, report?: Step) => (
    <StepButton
      sign={sign}
      isSquare
      isDisabled={value === undefined}
      onClick={() => report?.({ value, error: '' })}
    />
  );
  // Undefined has to stay undefined, or the button would become enabled with nothing to report.
  // Where the rounding gives nothing usable, the plain text of the value is taken.
  const around = (value: unknown) => (value === undefined ? value : roundAmount(value, 10) || textOf(value));
  // The same text marks the field invalid and fills the error line, so the two cannot disagree.
  const message = textOf(error?.message ?? '');
  return (
    <View style={{ minHeight: space(8) + 48 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: space(2) }}>
        {!!(label || switchOptions?.length) && (
          <Label
            selectedOption={props.selectedOption}
            onSwitchClick={props.onSwitchClick}
            {...withoutNull({ label, labelColor, variant, weight, switchOptions, ...look })}
          />
        )}
        <View style={{ flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' }}>
          {isCompact && button('-', around(steps.around[0]), props.onIncreDecreInputClick)}
          <View style={[{ flexDirection: 'row' }, isCompact ? { width: 88 } : { flex: 1 }]}>
            <Field
              {...props}
              value={'value' in resolved ? props.value : text}
              isOwned={!!props.stateKey}
              isInvalid={!!message}
              prefix={props.prefix ? '₹' : undefined}
              textAlign="right"
              paddingHorizontal={isCompact ? space(2) : 0}
              textSize={isCompact ? 14 : 18}
              height={isCompact ? 36 : 48}
              accessibilityLabel={given.accessibilityLabel ?? label}
              onChange={change}
            />
          </View>
          {isCompact && button('+', around(steps.around[1]), props.onIncreDecreInputClick)}
        </View>
        {isStepped && (
          <>
            {button('-', steps.beside[0], props.onIncreDecreClick)}
            <Text variant="label2" weight={800}>
              {textOf(props.increDecreValue ?? '')}
            </Text>
            {button('+', steps.beside[1], props.onIncreDecreClick)}
          </>
        )}
      </View>
      <FieldError {...given.errorAttributes} {...error}>
        {message}
      </FieldError>
    </View>
  );
});
