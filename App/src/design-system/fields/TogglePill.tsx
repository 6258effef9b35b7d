/*
 * Shows one label at a time in a pressable card. A press works out the next place, shows it and
 * then reports it to `onClick` through `attempt`, so the display does not wait for the handler.
 * The place is held by `useChoice`, which is given `index`.
 */
import { attempt } from '@/core/telemetry/attempt';
import { Box } from '@/design-system/basics/Box';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type {
  IconName,
  MarginKey,
  Size,
  TextColour,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';
import { useChoice } from './useChoice';

export interface TogglePillProps extends Omit<CardProps, 'onClick'> {
  labels: readonly string[];
  /** Reported together with the label at the same place. */
  values?: readonly unknown[];
  index?: number;
  textColor?: TextColour;
  textVariant?: TextVariant;
  textWeight?: Weight;
  icon?: IconName;
  iconSize?: Size;
  iconSpacing?: MarginKey;
  /**
   * If true, the slop is 28 and `hitSlop` is ignored.
   */
  applyHitSlop?: boolean;
  /**
   * Gets the bare label if there are no `values`, otherwise an object. Its `value` is undefined
   * where `values` is shorter than `labels`.
   */
  onClick?(chosen: string | { label: string; value: unknown }): unknown;
}

/** Shows one of several labels and steps to the next with each press. */
export const TogglePill = widget<TogglePillProps>(
  'TogglePill',
  { required: ['labels'], fetched: { labels: 'object' } },
  ({ labels, values, index = 0, onClick, applyHitSlop, hitSlop, testId, ...props }) => {
    const { textColor = 'white', textVariant = 'body', textWeight, icon, iconSize, ...rest } = props;
    const { iconSpacing = '1b', ...card } = rest;
    const [shown, setShown] = useChoice(index);
    const step = () => {
      // Wraps round at the end: with three labels, place 2 leads to 3 % 3 = 0. Without labels the
      // result is NaN, no label is found, and the check below ends the press.
      const next = (shown + 1) % labels.length;
      const label = labels[next];
      if (label === undefined) return;
      setShown(next);
      // not awaited: the user can press again before the handler has finished
      void attempt(() => onClick?.(values ? { label, value: values[next] } : label));
    };
    // Undefined if the place lies outside `labels`. The card is then drawn without text, and a
    // press still leads back to a place in the list.
    const text = labels[shown];
    return (
      <Card
        {...card}
        testId={testId}
        accessibilityLabel={text}
        onClick={step}
        hitSlop={applyHitSlop ? 28 : hitSlop}
      >
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          {!!text && (
            <Text color={textColor} variant={textVariant} weight={textWeight}>
              {text}
            </Text>
          )}
          {!!icon && (
            <Box pl={iconSpacing}>
              <Icon name={icon} size={iconSize} />
            </Box>
          )}
        </Box>
      </Card>
    );
  },
);
