/*
 * Provides two independent views that hold no state of their own: which one is on screen, and
 * which action was chosen, is for the caller to remember. The first reports the index of the
 * pressed action through its `onCancel`; the second has a callback of the same name that stands
 * for the confirming answer and gets no index. The caller therefore has to keep the index from the
 * first in order to know what the second confirms.
 */
import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { Grid } from '@/design-system/basics/Grid';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { TextBox } from '@/design-system/cards/TextBox';
import { inOrder } from '@/design-system/frame/inOrder';
import { ifRead } from '@/design-system/frame/usePress';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { IconName } from '@/design-system/theme/vocabulary';
import { OrderBadges, type OrderBadgesProps } from './kit/OrderBadges';
import { OrderHeading, type OrderHeadingProps } from './kit/OrderHeading';

// The two steps of a sheet about one order: first the order with its actions, then the question whether to carry out
// the chosen one.

export interface OrderAction {
  /**
   * Only the button's title; the action is identified by its position in the list.
   */
  actionLabel: string;
  icon?: IconName;
}

/**
 * Only these three heading props are declared, and the heading is drawn large.
 */
export interface OrderCancellationDetailsProps
  extends Pick<OrderHeadingProps, 'assetIcon' | 'assetName' | 'timeStamp'>,
    OrderBadgesProps {
  /**
   * The order matters, as it fixes the index given to `onCancel`. One action fills the row and
   * more share two columns, so three actions take two rows: 0 and 1, then 2. An empty or missing
   * list draws no grid.
   */
  ctaProps?: readonly OrderAction[];
  /** Gets the place of the chosen action. */
  onCancel?: (index: number) => unknown;
  /**
   * Also changes the layout: without it a rule separates the children from the actions, with it
   * that rule goes and the text box stands between the actions and the closing rule.
   */
  disclaimer?: string;
  /**
   * The help button exists only when this is given.
   */
  onHelp?: (event?: unknown) => unknown;
}

export const OrderCancellationDetails = widget<OrderCancellationDetailsProps>(
  'OrderCancellationDetails',
  {},
  ({ children, ctaProps = [], onCancel, disclaimer, onHelp, ...order }) => {
    // Theme colours are needed for the divider between columns, which is a plain View border: odd
    // indexes sit in the right column, so they carry it on their left.
    const { card } = useTheme();
    // One element used in up to three places, which React allows because an element is only a
    // description of what to draw.
    const line = <Hr color="black01" />;
    return (
      <View>
        <View style={{ paddingHorizontal: space(4), gap: space(4), marginBottom: space(5) }}>
          <OrderHeading {...order} isLarge />
          <OrderBadges {...order} />
        </View>
        {line}
        <View style={{ marginTop: space(5) }}>{children}</View>
        {!disclaimer && line}
        {ctaProps.length > 0 && (
          <Grid numColumns={Math.min(ctaProps.length, 2)} verticalGap={0}>
            {inOrder(ctaProps, ({ actionLabel, icon }, i) => (
              <View style={i % 2 === 1 && { borderLeftWidth: 1, borderColor: card.black01 }}>
                <Button
                  variant="ghost"
                  isButtonFluid
                  icon={icon}
                  title={actionLabel}
                  onClick={() => onCancel?.(i)}
                />
              </View>
            ))}
          </Grid>
        )}
        {!!disclaimer && (
          <View style={{ marginVertical: space(4) }}>
            <TextBox text={disclaimer} color="error" />
          </View>
        )}
        {line}
        {onHelp && (
          <View style={{ marginTop: space(8), paddingHorizontal: space(4) }}>
            <Button variant="tertiary" isButtonFluid title="Help" onClick={onHelp} />
          </View>
        )}
      </View>
    );
  },
);

export interface OrderCancellationConfirmationProps {
  orderTitle?: string;
  orderInfo?: string;
  /**
   * Passed as the test id of the `orderInfo` text.
   */
  orderInfoTestId?: string;
  /**
   * Names the confirming button, 'Yes' by default; the declining button has the fixed title 'No'.
   */
  ctaLabel?: string;
  /** Called when the user confirms the action. */
  onCancel?: (event?: unknown) => unknown;
  /**
   * Called when the user declines. Each button is drawn only if its callback is given, so leaving
   * this out leaves a single button.
   */
  onClear?: (event?: unknown) => unknown;
}

/**
 * `onCancel` is wrapped in `ifRead` before it reaches its button, while `onClear` is handed over
 * directly.
 */
export const OrderCancellationConfirmation = widget<OrderCancellationConfirmationProps>(
  'OrderCancellationConfirmation',
  {},
  ({ orderTitle = '', orderInfo = '', orderInfoTestId, ctaLabel = 'Yes', onCancel, onClear }) => (
    <View style={{ gap: space(3) }}>
      <Text variant="value2" weight={800}>
        {orderTitle}
      </Text>
      <Text variant="label1" color="grey01_black04" testId={orderInfoTestId}>
        {orderInfo}
      </Text>
      <View style={{ marginTop: space(7), gap: space(2) }}>
        {onCancel && <Button variant="secondary" isButtonFluid title={ctaLabel} onClick={ifRead(onCancel)} />}
        {onClear && <Button isButtonFluid title="No" onClick={onClear} />}
      </View>
    </View>
  ),
);
