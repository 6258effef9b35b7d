/*
 * Draws the foot of an order form: a line of text, a row of label and value pairs, and a row of
 * buttons. All expressions are resolved once at the top, and two small lookups then decide each
 * property from the shared result, its own result and the given value. Left and right go through
 * the same code, with property names put together from the side. The types build those names in
 * the same way, so the compiler checks each one.
 */
import { View } from 'react-native';
import type { AnyRecord } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { ButtonVariant, TextColour } from '@/design-system/theme/vocabulary';
import { wordsOf } from './LocalExpression';
import { useStateExpressions } from './useStateExpressions';

/**
 * Turns a union of names into an object type in which each name is optional.
 */
type Of<Names extends string, T> = { [name in Names]?: T };
type Side = 'left' | 'right';
/**
 * Makes nine names: `footerTitle` and four for each side, such as `leftLabel` and
 * `rightButtonTitleDefault`.
 */
type Words = 'footerTitle' | `${Side}${'Label' | 'Value' | 'ButtonTitle' | 'ButtonTitleDefault'}`;
type Colours = `${Side}${'Label' | 'Value'}Color`;
type Flags = `${Side}Button${'Loading' | 'Disabled'}` | `hide${Capitalize<Side>}Button`;
/**
 * `onLeftPress` belongs to the label and value pair, `onLeftButtonPress` to the button below it.
 */
type Handlers = `on${Capitalize<Side>}${'Press' | 'ButtonPress'}`;

export interface OrderPadFooterProps
  extends Of<Words, string>,
    Of<Colours, TextColour>,
    Of<Flags, boolean>,
    Of<`${Side}ButtonVariant`, ButtonVariant>,
    Of<Handlers, (event?: unknown) => unknown> {
  /**
   * An expression over the component state for any of these properties, whose value takes the property's place.
   * "children" and "color" hold for all texts; "title", "disabled", "isHide", "isLoading" and "variant" hold for both
   * buttons.
   */
  attributesFromRedux?: AnyRecord;
}

const look = { weight: 700, variant: 'label2' } as const;
/**
 * Capitalised forms for the middle of a name, as in `hideLeftButton`. `as const` keeps them
 * literal, so the composed names still match the properties.
 */
const sides = { left: 'Left', right: 'Right' } as const;

/** The foot of an order form: what the order comes to, and what can be done about it. */
export const OrderPadFooter = widget<OrderPadFooterProps>(
  'OrderPadFooter',
  {},
  ({ attributesFromRedux, fail, ...given }) => {
    // here, and not in every text and button: they all need the same entries
    const found = useStateExpressions(attributesFromRedux);
    // A shared result wins over the property's own. `??` passes over only null and undefined, so
    // an empty shared text still hides the own result, and `wordsOf` then falls back to the given
    // words.
    const words = (name: Words, shared = 'children') => wordsOf(found[shared] ?? found[name], given[name]);
    // Here a result of false counts: it overrides a given true, so an expression can bring back a
    // button that `hideRightButton` hides.
    const setting = <T,>(name: keyof typeof given, shared: string) =>
      (found[shared] ?? found[name] ?? given[name]) as T | undefined;

    const pair = (side: Side, labelColour: TextColour) => {
      // Handlers are taken from the given properties only, never from expressions.
      const onClick = given[`on${sides[side]}Press`];
      return (
        <Card flexDirection="row" px="sm" mb="3b" gap={4} role={onClick && 'button'} onClick={onClick}>
          <Text {...look} color={setting<TextColour>(`${side}LabelColor`, 'color') || labelColour}>
            {words(`${side}Label`)}
          </Text>
          <Text {...look} color={setting<TextColour>(`${side}ValueColor`, 'color') || 'white_black04'}>
            {words(`${side}Value`)}
          </Text>
        </Card>
      );
    };
    // The title falls through from `ButtonTitle` to `ButtonTitleDefault` to the fixed word, taking
    // the first that is not empty. When one button is hidden, the other fills the row through its
    // `flex: 1`.
    const button = (side: Side, title: string) =>
      !setting(`hide${sides[side]}Button`, 'isHide') && (
        <View style={{ flex: 1 }}>
          <Button
            isButtonFluid
            title={
              words(`${side}ButtonTitle`, 'title') || words(`${side}ButtonTitleDefault`, 'title') || title
            }
            // an amount in it must not be cut
            labelProps={{ numberOfLines: 2, style: { textAlign: 'center' } }}
            variant={setting<ButtonVariant>(`${side}ButtonVariant`, 'variant')}
            isLoading={!!setting(`${side}ButtonLoading`, 'isLoading')}
            disabled={!!setting(`${side}ButtonDisabled`, 'disabled')}
            onClick={given[`on${sides[side]}ButtonPress`]}
          />
        </View>
      );

    // Either label is enough to draw both pairs; values alone are not. For expressions it is their
    // presence that counts and not their result, so the row stays while a label resolves to
    // nothing.
    const hasPairs = [given, attributesFromRedux].some((props) => props?.leftLabel || props?.rightLabel);
    return (
      <>
        <Text {...look} color={(found.color as TextColour) || 'grey01_black04'} textAlign="center" mb="2b">
          {words('footerTitle')}
        </Text>
        <Card radius="zero" borderTopColor="black03_grey" pt="xsm">
          {hasPairs && (
            <Card flexDirection="row" flexWrap="wrap" justifyContent="space-between">
              {pair('left', 'grey01_black04')}
              {pair('right', 'action')}
            </Card>
          )}
          <Card flexDirection="row" alignItems="center" px="md" gap={8}>
            {button('left', 'Buy')}
            {button('right', 'Add Money')}
          </Card>
        </Card>
      </>
    );
  },
);
