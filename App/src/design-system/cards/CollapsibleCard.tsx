import { useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { attempt } from '@/core/telemetry/attempt';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { useChoice } from '@/design-system/fields/useChoice';
import { childList } from '@/design-system/frame/children';
import { TouchArea } from '@/design-system/frame/TouchArea';
import { widget } from '@/design-system/frame/widget';
import { paddingStyle, space } from '@/design-system/theme/spacing';
import type {
  CardColour,
  CollapsibleCardVariant,
  IconName,
  PaddingKey,
  Size,
} from '@/design-system/theme/vocabulary';
import { Collapse } from './Collapse';

export interface CollapsibleCardProps {
  /** Opens or closes the card, at first and whenever this changes. The user can do so, too. */
  isOpened?: boolean;
  /** How many of the first children are always shown and can be pressed. */
  headerIndex?: number;
  /** How many of the last children are always shown. */
  footerIndex?: number;
  /** The secondary card is upside down: its last child is the header, at the lower edge. */
  variant?: CollapsibleCardVariant;
  color?: CardColour;
  px?: PaddingKey;
  py?: PaddingKey;
  showChevron?: boolean;
  icon?: IconName;
  iconSize?: Size;
  iconAlign?: 'flex-start' | 'center' | 'flex-end';
  iconSameForLight?: boolean;
  headerIconPadding?: boolean;
  /** Only the chevron opens the card. */
  disableHeaderClick?: boolean;
  /** Not a real delay: the card opens in 100 milliseconds, or in 300 when this is 0. */
  delay?: number;
  animationRequired?: boolean;
  isChildrenFluid?: boolean;
  cardProps?: CardProps;
  /** Gets the state before the press: "closed" or "opened". */
  onToggle?: (before: 'closed' | 'opened') => unknown;
  onIconClick?: (before: 'closed' | 'opened') => unknown;
}

/** A card whose middle part opens and closes when its header is pressed. */
export const CollapsibleCard = widget<CollapsibleCardProps>(
  'CollapsibleCard',
  { required: ['children'], fetched: { headerIndex: 'number' } },
  ({ children, showChevron = true, animationRequired = true, color = 'black01', ...props }) => {
    const [isOpen, setOpen] = useChoice(props.isOpened === true);
    const toggle = () => {
      const before = isOpen ? 'opened' : 'closed';
      setOpen(!isOpen);
      // not awaited: the user can close the card again before the handlers have finished
      void attempt(() => props.onToggle?.(before));
      void attempt(() => props.onIconClick?.(before));
    };
    const isReversed = props.variant === 'secondary';
    const list = isReversed ? childList(children).reverse() : childList(children);
    const start = props.headerIndex || 1;
    const end = Math.max(start, list.length - (props.footerIndex ?? 0));
    const body = list.slice(start, end);
    const footer = list.slice(end);
    const duration = props.delay === undefined || props.delay ? 100 : 300;
    const header = useId();
    const control = { role: 'button', 'aria-expanded': isOpen } as const;
    return (
      <Card
        color={color}
        position="relative"
        overflow="hidden"
        flexDirection={isReversed ? 'column-reverse' : 'column'}
        {...props.cardProps}
      >
        <Pressable
          {...(!showChevron && control)}
          accessible={!showChevron}
          tabIndex={showChevron ? -1 : 0}
          disabled={props.disableHeaderClick}
          onPress={toggle}
          style={[styles.header, paddingStyle({ px: props.px ?? '4b', py: props.py ?? '4b' })]}
        >
          <View nativeID={header} style={{ flex: 1 }}>
            {list.slice(0, start)}
          </View>
          {showChevron && (
            <Pressable
              {...control}
              accessibilityLabel={isOpen ? 'Close' : 'Open'}
              // a page may have many such buttons
              aria-labelledby={header}
              onPress={toggle}
              style={{ alignSelf: props.iconAlign ?? 'flex-start', marginTop: space(1) }}
            >
              <TouchArea slop={props.headerIconPadding ? 28 : undefined} />
              <Animated.View
                style={{
                  transform: [{ rotate: isOpen ? '-90deg' : '90deg' }],
                  transitionProperty: 'transform',
                  transitionDuration: duration,
                }}
              >
                <Icon
                  name={props.icon ?? 'right_triangle_arrow_white'}
                  size={props.iconSize ?? 'xxs'}
                  sameForLight={props.iconSameForLight}
                />
              </Animated.View>
            </Pressable>
          )}
        </Pressable>
        {body.length > 0 && animationRequired && (
          <Collapse isOpen={isOpen} duration={duration} style={!props.isChildrenFluid && styles.narrow}>
            {body}
          </Collapse>
        )}
        {!animationRequired && isOpen && body}
        {footer}
      </Card>
    );
  },
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 8 },
  narrow: { alignSelf: 'flex-start', maxWidth: '100%' },
});
