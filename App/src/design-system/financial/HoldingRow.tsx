import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { Touchable } from '@/design-system/basics/Touchable';
import { space } from '@/design-system/theme/spacing';
import { Captioned } from './kit/Captioned';

interface Cell {
  caption: string;
  /** The figure, as a text or as an element. */
  value: ReactNode;
  captionLabel?: string;
  valueLabel?: string;
}

interface HoldingRowProps {
  left: Cell;
  right: Cell;
  /** For amounts that would not fit otherwise. */
  isSmall?: boolean;
  /** Called when the user presses the left figure to get an explanation. */
  onInfoClick?: (event?: unknown) => unknown;
  testId?: string;
}

/** Two figures about what the user holds. */
export const HoldingRow = ({ left, right, isSmall, onInfoClick, testId }: HoldingRowProps) => (
  <View testID={testId} style={styles.row}>
    <View style={styles.left}>
      <Touchable onClick={onInfoClick} role="button">
        <Figure {...left} isSmall={isSmall} icon={onInfoClick && <Icon name="info_grey01" size="xxs" />} />
      </Touchable>
    </View>
    <View style={styles.right}>
      <Figure {...right} isSmall={isSmall} />
    </View>
  </View>
);

interface FigureProps extends Cell {
  isSmall?: boolean;
  icon?: ReactNode;
}

const Figure = ({ caption, value, captionLabel, valueLabel, isSmall, icon }: FigureProps) => (
  <Captioned caption={caption} captionProps={{ accessibilityLabel: captionLabel }} icon={icon}>
    {typeof value === 'string' ? (
      <Text variant={isSmall ? 'value4' : 'value3'} weight={800} accessibilityLabel={valueLabel}>
        {value}
      </Text>
    ) : (
      value
    )}
  </Captioned>
);

const styles = StyleSheet.create({
  // the columns of several rows are aligned, unless a figure needs more room
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: space(4) },
  left: { minWidth: '57%', alignItems: 'flex-start' },
  right: { flexGrow: 1 },
});
