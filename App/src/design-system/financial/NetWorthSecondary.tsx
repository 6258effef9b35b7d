/*
 * Draws a gain or loss with its percentage in brackets, and the children in a second cell of the
 * same row. The percentage is read once, and that reading supplies both the colour of the amount
 * and the text in brackets.
 */
import { View } from 'react-native';
import { readChange, trendColour } from '@/core/money/change';
import type { BoxProps } from '@/design-system/basics/Box';
import { Card } from '@/design-system/basics/Card';
import { TableRow } from '@/design-system/basics/TableRow';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { CardColour } from '@/design-system/theme/vocabulary';

export interface NetWorthSecondaryProps {
  /**
   * Shown as it comes. Its colour follows the sign of `percentageChange`, not its own, so the two
   * must agree.
   */
  pnlChange?: string;
  percentageChange?: number;
  /**
   * False takes the percent sign away: a text of 4.81% shows as (4.81) instead of (4.81%).
   */
  isPercentageEnabled?: boolean;
  /** The gain or loss is only shown if this has a caption. */
  gridCard?: { bottomCardLabel?: string };
  /**
   * One width per cell, the figures first and the children second. The default is 70% and 30%.
   */
  tableRowWidth?: readonly BoxProps['width'][];
  backgroundColor?: CardColour;
  /**
   * Goes on the amount, so it is read out only if `gridCard` has the caption that makes the amount
   * appear.
   */
  netWorthAccessLabel?: string;
}

/** The lower part of a net worth card: the gain or loss, with the children beside it. */
export const NetWorthSecondary = widget<NetWorthSecondaryProps>(
  'NetWorthSecondary',
  {},
  ({ pnlChange = '', percentageChange = 0, isPercentageEnabled = true, children, ...props }) => {
    // May be empty. The brackets are then left out, and the amount, like one without a direction,
    // is drawn in black01.
    const change = readChange(percentageChange);
    return (
      <Card color={props.backgroundColor ?? 'white_white'} hasTopRadius={false}>
        <TableRow cellWidths={props.tableRowWidth ?? ['70%', '30%']} hasBorder={false}>
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 }}>
            {!!props.gridCard?.bottomCardLabel && (
              <Text
                variant="value3"
                weight={700}
                color={change?.direction ? trendColour(change.direction) : 'black01'}
                isLoading={props.isLoading}
                shimmerWidth={200}
                shimmerHeight={24}
                accessibilityLabel={props.netWorthAccessLabel}
                testId={props.testId}
              >
                {pnlChange}
              </Text>
            )}
            {!!change && (
              <Text variant="value4" color="black01">
                {`(${isPercentageEnabled ? change.text : change.text.replace('%', '')})`}
              </Text>
            )}
          </View>
          {children}
        </TableRow>
      </Card>
    );
  },
);
