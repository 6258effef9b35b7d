/*
 * Draws one choice per label and keeps the chosen place in its own state. A press moves the
 * highlight and then hands the same index to `onClick`, whose result goes back to `Choice`. The
 * owner hears of presses, but has no prop that moves the highlight afterwards.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { Choice } from './Choice';

export interface SwitchButtonProps {
  /**
   * Each label is also its React key, so the labels of one switch must differ from each other.
   */
  labels: readonly string[];
  /** The label that is chosen at first. */
  defaultIndex?: number;
  activeLabelColor?: TextColour;
  labelVariant?: TextVariant;
  /** Gets the place of the label that was pressed. */
  onClick?: (index: number) => unknown;
}

/** A few labels side by side, of which one is chosen. */
export const SwitchButton = widget<SwitchButtonProps>(
  'SwitchButton',
  { required: ['labels'], fetched: { labels: 'object' } },
  ({ labels, defaultIndex = 0, activeLabelColor = 'white', labelVariant = 'label2', onClick }) => {
    const { tokens } = useTheme();
    // `defaultIndex` counts for the first render only; a later change of the prop moves nothing. A
    // place outside the labels, such as 3 for three labels, leaves none highlighted until a press.
    const [chosen, choose] = useState(defaultIndex);
    return (
      <View
        role="radiogroup"
        style={{
          flexDirection: 'row',
          alignSelf: 'flex-start',
          padding: space(0.5),
          borderRadius: radii.sm,
          backgroundColor: tokens['brand04.01'],
        }}
      >
        {labels.map((label, i) => (
          <Choice
            key={label}
            role="radio"
            isSelected={i === chosen}
            onClick={() => {
              // Comes before the handler and does not wait for it, so the highlight stays on the
              // new label even if the handler fails.
              choose(i);
              return onClick?.(i);
            }}
            style={{
              minWidth: 44,
              alignItems: 'center',
              paddingHorizontal: space(3),
              paddingVertical: space(1),
              borderRadius: 6,
              backgroundColor: i === chosen ? tokens['brand04.02'] : undefined,
            }}
          >
            <Text
              variant={labelVariant}
              weight={700}
              color={i === chosen ? activeLabelColor : 'grey01_black04'}
            >
              {label}
            </Text>
          </Choice>
        ))}
      </View>
    );
  },
);
