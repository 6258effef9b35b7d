/*
 * Draws a leveraged position as a stack: a header with three figures, an optional part that folds
 * out, and a button to exit. The symbol leads to the position's entry in the store and a second
 * path leads to its closing prices; both are read through useLive, so new values redraw the card.
 * The direction of the rupee gain is worked out once and sets the colour and sign used further
 * down. The only local state is whether the middle part is open, and it matters only if all three
 * captions of that part are given.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { entryPath } from '@/core/entries';
import { directionOf, readChange, trendColour } from '@/core/money/change';
import { roundAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { isRecord } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Icon } from '@/design-system/basics/Icon';
import { Image } from '@/design-system/basics/Image';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { Touchable } from '@/design-system/basics/Touchable';
import { Collapse } from '@/design-system/cards/Collapse';
import { useLive } from '@/design-system/frame/useLive';
import { FigureRow } from './kit/FigureRow';
import { signedRupees } from './kit/figures';

/**
 * Only the symbol is required. The captions and the two closing prices come from outside, while
 * the figures themselves are read from the store.
 */
export interface BoostedPositionProps {
  symbol: string;
  /** Store path of the two prices at which the position is closed automatically. */
  boostOrderSquareOffConfigs?: string;
  bottomTailHeaderText?: string;
  /** Captions of the invested value, the current value and the gain. */
  bottomTailLeftText?: string;
  bottomTailMiddleText?: string;
  bottomTailRightText?: string;
  /**
   * Captions of the market's movement, the leverage and the returns. If all three are given, the user can open a part
   * that shows them.
   */
  bottomTailText1?: string;
  bottomTailText2?: string;
  bottomTailText3?: string;
  /** Text in front of the two prices at which the position is closed. */
  cautionText?: string;
  bottomTailImageSrc?: string;
  bottomTailExitText?: string;
  /**
   * Makes the bottom strip a button. Without it the strip is still drawn with its text, but it
   * gets neither the role nor a press handler.
   */
  onBoostOrderExitClick?: (event?: unknown) => unknown;
}

/**
 * Turns anything that is not a record into an empty one, so that fields can be read before the
 * store has a value. Each field is then undefined, and the card shows '--' for the leverage and
 * the closing prices instead of throwing.
 */
const record = (value: unknown) => (isRecord(value) ? value : {});
/** Rounded, as a position moves with each tick. */
const rupees = (value: unknown) => formatCurrency(roundAmount(value, 2)) || '--';
/**
 * Milliseconds. The turn of the arrow and the unfolding of the details share it so that they end
 * together; change both through this constant.
 */
const OPENING = 300;

/** A position that was bought with borrowed money. Its figures follow the live values in the store. */
export function BoostedPosition(props: BoostedPositionProps) {
  const { symbol, bottomTailText1, bottomTailText2, bottomTailText3 } = props;
  const [isOpen, setOpen] = useState(false);
  // The symbol is lowered to match the keys of the store: 'BTC' reads the entry
  // `portfolioBoostData.portfolio_balance.btc`.
  const path = `portfolioBoostData.portfolio_balance.${symbol.toLowerCase()}`;
  const position = record(useLive<unknown>(entryPath(path), undefined));
  // Holds `take_profit` and `stop_loss`. They are printed as they come, without currency
  // formatting, and each falls back to '--' on its own.
  const limits = record(useLive<unknown>(props.boostOrderSquareOffConfigs, undefined));
  // Shown twice: in the header, where a text 'Bitcoin' and a leverage of 3 give 'Bitcoin @ 3X',
  // and in the details as 'x 3'. Without a leverage, the filter in the header also drops the ' @
  // '.
  const leverage = position.boost_leverage;

  // Taken from the gain in rupees alone. The colour and the sign of both percentages in the
  // details follow it too, so the lines of the card agree with each other.
  const direction = directionOf(position.profitLoss);
  const color = trendColour(direction);
  // A direction above zero gives '+', one below gives '-'. Zero or an unknown direction gives no
  // sign.
  const sign = direction ? (direction > 0 ? '+' : '-') : '';
  // Puts the shared sign in front of the text that readChange returns, so a gain turns the text
  // '2.5%' into '+2.5%'. A value that readChange can't read becomes '--', without a sign.
  const percent = (value: unknown) => {
    const change = readChange(value);
    return change ? sign + change.text : '--';
  };
  // One missing or empty caption is enough to switch the details off: the header then has no press
  // handler, no arrow is drawn, and the folding part is not rendered at all.
  const canOpen = Boolean(bottomTailText1 && bottomTailText2 && bottomTailText3);
  return (
    <View>
      <Touchable
        onClick={canOpen ? () => setOpen(!isOpen) : undefined}
        role="button"
        aria-expanded={isOpen}
        applyScalingFeedback={false}
      >
        <Card color="black01" hasBottomRadius={false} p="sm" gap={12}>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
            <Text variant="value4" weight={700} color="grey01_black04">
              {[props.bottomTailHeaderText, leverage && `${leverage}X`].filter(Boolean).join(' @ ')}
            </Text>
            {canOpen && (
              <Animated.View
                style={{
                  transform: [{ rotate: isOpen ? '180deg' : '0deg' }],
                  transitionProperty: 'transform',
                  transitionDuration: OPENING,
                }}
              >
                <Icon name="down_triangle_arrow_white" size="xxs" />
              </Animated.View>
            )}
          </View>
          <FigureRow
            captionProps={{ variant: 'value4' }}
            figures={[
              { caption: props.bottomTailLeftText, value: rupees(position.invested_value) },
              { caption: props.bottomTailMiddleText, value: rupees(position.current_value) },
              {
                caption: props.bottomTailRightText,
                value: signedRupees(position.profitLoss),
                look: { color },
              },
            ]}
          />
        </Card>
      </Touchable>
      {canOpen && (
        <Collapse isOpen={isOpen} duration={OPENING}>
          <Card color="black01" hasTopRadius={false} hasBottomRadius={false} px="sm" pb="sm" gap={12}>
            <Hr color="black02" />
            <Line caption={bottomTailText1} look={{ color }}>
              {percent(position.marketMovement)}
            </Line>
            <Line caption={bottomTailText2}>{leverage ? `x ${leverage}` : '--'}</Line>
            <Hr color="black02" />
            <Line caption={bottomTailText3} look={{ variant: 'label1', color }}>
              {percent(position.profitLossPercentage)}
            </Line>
            <Hr color="black02" />
            <Text variant="graphValue" color="grey01_black04" textAlign="center">
              {`${props.cautionText ?? ''} `}
              <Text variant="graphValue" color="marketUp">
                {String(limits.take_profit ?? '--')}
              </Text>
              {' or '}
              <Text variant="graphValue" color="marketDown">
                {String(limits.stop_loss ?? '--')}
              </Text>
            </Text>
          </Card>
        </Collapse>
      )}
      <Card
        color="brand_05_07"
        hasTopRadius={false}
        p="xsm"
        gap={5}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        role={props.onBoostOrderExitClick && 'button'}
        onClick={props.onBoostOrderExitClick}
      >
        {!!props.bottomTailImageSrc && (
          <Image src={props.bottomTailImageSrc} width={20} resizeMode="contain" sameForLight={false} />
        )}
        <Text variant="value4" weight={800} color="green11">
          {props.bottomTailExitText ?? ''}
        </Text>
      </Card>
    </View>
  );
}

/**
 * The look applies in full to the value, but the caption takes over only its variant and keeps its
 * own colour.
 */
interface LineProps {
  caption?: string;
  look?: TextRecord;
  children: ReactNode;
}

/**
 * A caption on the left and its value on the right. The look is spread after the defaults, so a
 * variant of 'label1' enlarges both sides, while a colour changes the value alone.
 */
const Line = ({ caption = '', look, children }: LineProps) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 8 }}>
    <Text variant={look?.variant ?? 'label2'} weight={700} color="grey01_black04">
      {caption}
    </Text>
    <Text variant="label2" weight={700} {...look}>
      {children}
    </Text>
  </View>
);
