/*
 * Draws labels as a radio group in which one is highlighted. The component itself remembers the
 * chosen place and tells the parent after each change, so the parent cannot move the choice from
 * outside.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Choice } from './Choice';
import { radii } from './data/sizes';
import type { TextColour, TextVariant } from './data/vocabulary';
import { space } from './spacing';
import { Text } from './Text';
import { themes } from './theme';
import { widget } from './widget';

export interface SwitchButtonProps {
  /**
   * Each label is also the key of its item, so no two may be equal.
   */
  labels: readonly string[];
  /** The label that is chosen at first. */
  defaultIndex?: number;
  /**
   * Applies to the chosen label alone; the others are grey01.
   */
  activeLabelColor?: TextColour;
  labelVariant?: TextVariant;
  /** Gets the place of the label that was pressed. */
  onClick?: (index: number) => unknown;
}

/** A few labels side by side, of which one is chosen. */
export const SwitchButton = widget<SwitchButtonProps>(
  'SwitchButton',
  { required: ['labels'] },
  ({ labels, defaultIndex = 0, activeLabelColor = 'white', labelVariant = 'label2', theme, onClick }) => {
    const { tokens } = themes[theme];
    // The default is read on the first render only, and a later one has no effect. A place outside
    // the labels leaves none highlighted.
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
              // Chooses first and reports second, so the highlight moves even without an onClick.
              // The result of onClick is returned to Choice.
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
            <Text variant={labelVariant} weight={700} color={i === chosen ? activeLabelColor : 'grey01'}>
              {label}
            </Text>
          </Choice>
        ))}
      </View>
    );
  },
);
