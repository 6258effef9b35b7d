import { useState } from 'react';
import { Card } from './Card';
import { Choice } from './Choice';
import type { TextColour, TextVariant } from './data/vocabulary';
import { space } from './spacing';
import { Text } from './Text';
import { themes } from './theme';
import { widget } from './widget';

export interface SwitchButtonProps {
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
  { required: ['labels'] },
  ({ labels, defaultIndex = 0, activeLabelColor = 'white', labelVariant = 'label2', theme, onClick }) => {
    const [chosen, choose] = useState(defaultIndex);
    return (
      <Card flexDirection="row" alignSelf="flex-start" color="black01" radius="sm" p="xxxs">
        {labels.map((label, i) => (
          <Choice
            key={label}
            role="radio"
            isSelected={i === chosen}
            onClick={() => {
              choose(i);
              return onClick?.(i);
            }}
            style={{
              minWidth: 44,
              alignItems: 'center',
              paddingHorizontal: space(3),
              paddingVertical: space(1),
              borderRadius: 6,
              backgroundColor: i === chosen ? themes[theme].tokens['brand04.02'] : undefined,
            }}
          >
            <Text variant={labelVariant} weight={700} color={i === chosen ? activeLabelColor : 'grey01'}>
              {label}
            </Text>
          </Choice>
        ))}
      </Card>
    );
  },
);
