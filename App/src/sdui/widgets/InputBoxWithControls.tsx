/*
 * Draws a titled card whose control row holds an editor, then optional pills, then an optional
 * value between two step pictures. Typing, focus and blur go straight to the caller's handlers,
 * and the widget keeps no copy of the text. Each pill, and the stepped value, follows its own
 * entry of the component state. Presses run handlers from the widget's properties and write
 * nothing here, so what is drawn changes only when the caller or the state does.
 */
import { entryAt, valueAt } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import { useTracked } from '@/core/react/tracked';
import { type AnyRecord, own } from '@/core/records';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Image, type ImageProps } from '@/design-system/basics/Image';
import { Text, type TextProps } from '@/design-system/basics/Text';
import type { InputProps } from '@/design-system/fields/FramedField';
import { Input } from '@/design-system/fields/Input';
import { LocalisedInput } from '@/design-system/fields/LocalisedInput';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, TextColour } from '@/design-system/theme/vocabulary';

/**
 * `stateKey` is also the React key of the pill, so it has to be unique within one widget.
 */
interface Pill {
  label: string;
  /** The pill is chosen while this entry is true. */
  stateKey: string;
  /** The action of the node that a press runs, by its name. */
  onClickKey: string;
}

/**
 * Each group is spread after the defaults of the part it styles, so whatever it names wins. That
 * includes handlers: an `onClick` in `pillContainerProps` would replace the action of every pill.
 */
interface Styles {
  containerProps?: CardProps;
  titleContainerProps?: CardProps;
  titleProps?: TextProps;
  controlsContainerProps?: CardProps;
  inputContainerProps?: CardProps;
  inputProps?: InputProps;
  pillParentContainerProps?: CardProps;
  pillContainerProps?: CardProps;
  pillTextProps?: TextProps;
  limitControlsProps?: CardProps;
  incDecIconProps?: Partial<ImageProps>;
  incDecTextProps?: TextProps;
}

export interface InputBoxWithControlsProps {
  title?: string;
  titleColor?: TextColour;
  value?: string;
  /** An amount, with its digits grouped. */
  useLocalisedInput?: boolean;
  onChange?: (text: string) => unknown;
  onFocus?: (text: string) => unknown;
  onBlur?: (text: string) => unknown;
  pills?: readonly Pill[];
  pillTextColor?: TextColour;
  /**
   * Colours the border of a chosen pill, while `activePillBgColor` fills it. An unchosen pill has
   * a fixed border and a transparent fill.
   */
  activePillCardColor?: CardColour;
  activePillBgColor?: CardColour;
  activePillTextColor?: TextColour;
  /** A value of the component state, between two pictures that lower and raise it. */
  incrementDecrementProps?: { percentageValueStateKey: string; decrementIcon: string; incrementIcon: string };
  /**
   * Called without arguments. The number between the pictures moves only once the entry behind
   * `percentageValueStateKey` has changed, which is left to this handler and its counterpart.
   */
  onDecrementClick?: () => unknown;
  onIncrementClick?: () => unknown;
  styleProps?: Styles;
}

/** A titled field for an amount or a percentage, with pills that fill it in and a value that is changed in steps. */
export const InputBoxWithControls = widget<InputBoxWithControlsProps>(
  'InputBoxWithControls',
  {},
  ({ title = '', titleColor = 'grey01_black04', pills, incrementDecrementProps: limit, ...props }) => {
    // `props` still holds all that was not taken out in the parameter list, including actions that
    // the interface does not name. It is spread into each pill, which looks up its handler there.
    const { styleProps: styles = {}, useLocalisedInput: isAmount } = props;
    // Both editors must accept the same properties, as they share one element below. Changing
    // `useLocalisedInput` while mounted changes the component type, so React mounts a new field
    // and drops what the old one held.
    const Editor = isAmount ? LocalisedInput : Input;
    return (
      <Card mx="4b" py="xs" color="black01" {...styles.containerProps}>
        <Card px="sm" {...styles.titleContainerProps}>
          <Text weight={700} color={titleColor} variant="graphValue" {...styles.titleProps}>
            {title}
          </Text>
        </Card>
        <Card
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          pr="sm"
          {...styles.controlsContainerProps}
        >
          <Card flex={1} {...styles.inputContainerProps}>
            <Editor
              type="number"
              value={props.value}
              fontSize="sm"
              isStyled={false}
              removeInputBoxHeight
              accessibilityLabel={props.accessibilityLabel ?? title}
              onChange={props.onChange}
              onFocus={props.onFocus}
              onBlur={props.onBlur}
              {...styles.inputProps}
            />
          </Card>
          {pills && (
            <Card flexDirection="row" justifyContent="center" {...styles.pillParentContainerProps}>
              {pills.map((pill, i) => (
                <QuickPick key={pill.stateKey} {...props} pill={pill} isLast={i === pills.length - 1} />
              ))}
            </Card>
          )}
          {limit && (
            <Card
              color="black"
              flexDirection="row"
              alignItems="center"
              gap={8}
              px="xs"
              py="xxs"
              {...styles.limitControlsProps}
            >
              <Step name="Decrease" src={limit.decrementIcon} onClick={props.onDecrementClick} {...styles} />
              <Stepped entry={limit.percentageValueStateKey} {...styles} />
              <Step name="Increase" src={limit.incrementIcon} onClick={props.onIncrementClick} {...styles} />
            </Card>
          )}
        </Card>
      </Card>
    );
  },
);

/**
 * Receives the properties of the whole widget next to its own `pill` and `isLast`. The last pill
 * gets no right margin, so the gap appears only between pills.
 */
function QuickPick({ pill, isLast, ...props }: InputBoxWithControlsProps & { pill: Pill; isLast: boolean }) {
  // Only the boolean `true` counts: an entry of 1 or "true" leaves the pill unchosen.
  const isActive = useTracked((get) => entryAt(get, pill.stateKey) === true);
  // the blue text of a chosen pill must be readable on the background
  const { activePillCardColor = 'blue01', activePillBgColor = 'black11', styleProps } = props;
  // These two colour the label. They are defaults for a missing property, and `pillTextProps` can
  // still override either.
  const { pillTextColor = 'grey01_black04', activePillTextColor = 'blue01' } = props;
  // With `onClickKey: 'onHalf'` this finds the `onHalf` property of the widget. The name comes
  // from data, so the type is checked before the call: where no function is found, a press does
  // nothing.
  const press = own(props as AnyRecord, pill.onClickKey);
  return (
    <Card
      role="button"
      onClick={typeof press === 'function' ? (event) => press(event) : () => {}}
      px="xs"
      py="xxs"
      radius="sm"
      mr={isLast ? undefined : '3b'}
      borderColor={isActive ? activePillCardColor : 'black03'}
      color={isActive ? activePillBgColor : 'transparent'}
      {...styleProps?.pillContainerProps}
    >
      <Text
        variant="label2"
        color={isActive ? activePillTextColor : pillTextColor}
        {...styleProps?.pillTextProps}
      >
        {pill.label}
      </Text>
    </Card>
  );
}

/**
 * The caller spreads the whole style set into it, of which only `incDecIconProps` is used, for
 * both pictures alike. The handler is wrapped so that it gets no press event and may be missing.
 */
const Step = ({ name, src, onClick, incDecIconProps }: Styles & StepProps) => (
  <Image
    src={src}
    width={16}
    height={16}
    sameForLight={false}
    accessibilityLabel={name}
    placeholder={<Text variant="label1">{name === 'Increase' ? '+' : '-'}</Text>}
    onClick={() => onClick?.()}
    {...incDecIconProps}
  />
);
interface StepProps {
  /**
   * Serves as the accessibility label and also decides whether the placeholder is "+" or "-".
   */
  name: 'Decrease' | 'Increase';
  src: string;
  onClick?: () => unknown;
}

/**
 * A missing or null entry shows as empty text, while `??` lets 0 through to be shown as a value.
 */
function Stepped({ entry, incDecTextProps }: Styles & { entry: string }) {
  const value = useTracked((get) => valueAt(get, entry));
  return (
    <Text variant="label2" {...incDecTextProps}>
      {textOf(value ?? '')}
    </Text>
  );
}
