import { Text as NativeText, View } from 'react-native';
import { fragment } from '@/core/layout';
import type { CardProps } from '@/design-system/basics/Card';
import { basics } from '@/design-system/basics/fragment';
import type { TextProps } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { layoutStyle } from '@/design-system/theme/layoutStyle';
import { marginStyle } from '@/design-system/theme/spacing';
import { makeSurfaceStyle } from '@/design-system/theme/surfaceStyle';
import { makeTextStyle } from '@/design-system/theme/textStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import { install } from '@/sdui/kit/registries';
import type { Figure } from './figure';
import { compare, draw } from './harness';
import { byEngine } from './rows';

/** The baseline: text and card as they would be if each made its look for itself. */
const Text = widget<TextProps>(
  'Text',
  { required: ['children'] },
  ({ children, variant, weight = 400, color, ...props }) => {
    const { theme } = useTheme();
    return (
      <NativeText
        allowFontScaling={false}
        accessible={props.isAccessible}
        accessibilityLabel={props.accessibilityLabel}
        numberOfLines={props.numberOfLines}
        ellipsizeMode={props.ellipsizeMode}
        testID={props.testId}
        style={{
          ...makeTextStyle({ variant, weight, color }, theme),
          ...marginStyle(props),
          textAlign: props.textAlign,
          opacity: props.opac,
          flexShrink: props.flexShrink,
        }}
      >
        {children}
      </NativeText>
    );
  },
);
const Card = widget<CardProps>('Card', {}, ({ children, ...props }) => {
  const { theme } = useTheme();
  return (
    <View
      accessibilityLabel={props.accessibilityLabel}
      onLayout={props.onLayout}
      testID={props.testId}
      style={[makeSurfaceStyle(props, theme), layoutStyle(props, 'card'), props.style]}
    >
      {children}
    </View>
  );
});
const singly = fragment({ components: { cardContainer: () => Card, text: () => Text } });

export async function sharedLooks(): Promise<Figure[]> {
  const drawing = (widgets: typeof singly) => () => {
    install([widgets]);
    return draw(byEngine);
  };
  return [
    {
      what: '200 rows, beside looks that each widget makes',
      ...(await compare(drawing(basics), drawing(singly))),
      unit: 'ms',
      bound: { times: 0.75 },
    },
  ];
}
