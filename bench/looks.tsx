/*
 * Compares the widgets of the design system with a text and a card that compute their styles anew
 * at each drawing. Both sets are drawn by the engine from the same 200 rows, so what differs is
 * the widgets alone. They are registered under the same type names, and the set in use is chosen
 * by an install before each drawing.
 */
import { Text as NativeText, StyleSheet, View } from 'react-native';
import { fragment } from '@/core/layout';
import type { CardProps } from '@/design-system/basics/Card';
import { basics } from '@/design-system/basics/fragment';
import type { TextProps } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { layoutStyle } from '@/design-system/theme/layoutStyle';
import { marginStyle } from '@/design-system/theme/spacing';
import { makeSurfaceStyle } from '@/design-system/theme/surfaceStyle';
import { textStyle } from '@/design-system/theme/textStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import { install } from '@/sdui/kit/registries';
import type { Figure } from './figure';
import { compare, draw } from './harness';
import { byEngine } from './rows';

/**
 * 'h3' gives 3 and 'header2' gives 2. Any other name, such as 'title2', gives NaN, which is falsy
 * and lets the caller go on to its next choice.
 */
const headingLevel = (name = '') => Number(/^h(?:eader)?([1-6])$/.exec(name)?.[1]);

/** The baseline: a text and a card that each work out their own look. */
const Text = widget<TextProps>(
  'Text',
  { required: ['children'] },
  ({ children, variant = 'title2', weight = 400, color = 'white', ...props }) => {
    const { theme } = useTheme();
    // renderAs wins over the variant. If neither names a heading, level is NaN and spreading it
    // below adds no props, so the text gets no heading role.
    const level = headingLevel(props.renderAs) || headingLevel(variant);
    return (
      <NativeText
        {...(level && { role: 'heading', 'aria-level': level })}
        allowFontScaling={false}
        accessible={props.isAccessible}
        accessibilityLabel={props.accessibilityLabel}
        numberOfLines={props.numberOfLines}
        ellipsizeMode={props.ellipsizeMode}
        testID={props.testId}
        style={{
          ...textStyle({ variant, weight, color }, theme),
          ...marginStyle(props),
          textAlign: props.textAlign,
          textDecorationLine: props.isStrikeThrough ? 'line-through' : undefined,
          opacity: props.opac || undefined,
          flexShrink: props.flexShrink || undefined,
        }}
      >
        {children}
      </NativeText>
    );
  },
);
const Card = widget<CardProps>('Card', {}, (props) => {
  const { theme } = useTheme();
  // In a style array later entries win: the layout overrides the surface, and a style passed by
  // the parent overrides both.
  const view = {
    style: [makeSurfaceStyle(props, theme), StyleSheet.flatten(layoutStyle(props, 'card')), props.style],
    onLayout: props.onLayout,
    testID: props.testId,
    accessibilityLabel: props.accessibilityLabel,
    role: props.role,
  };
  return <View {...view}>{props.children}</View>;
});
/**
 * The keys must be the types that the rows name, cardContainer and text, or the engine would not
 * find these widgets.
 */
const singly = fragment({ components: { cardContainer: () => Card, text: () => Text } });

export async function sharedLooks(): Promise<Figure[]> {
  const drawing = (widgets: typeof singly) => () => {
    // Belongs inside the measured function because compare takes the two in turns. Installed once
    // beforehand, one set would be drawn for both sides.
    install([widgets]);
    // byEngine builds its elements anew at each call, so none made with the other set are reused.
    return draw(byEngine);
  };
  return [
    {
      what: '200 rows, beside looks that each widget makes',
      ...(await compare(drawing(basics), drawing(singly))),
      unit: 'ms',
      bound: { times: 0.9 },
    },
  ];
}
