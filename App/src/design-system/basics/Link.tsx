import { createContext, useContext } from 'react';
import { Text as NativeText } from 'react-native';
import { usePress } from '@/design-system/frame/usePress';
import { widget } from '@/design-system/frame/widget';
import { type TextLook, textStyle } from '@/design-system/theme/textStyle';
import { useTheme } from '@/design-system/theme/useTheme';

/** Whether a text stands inside another one, whose size and font it shares. */
export const InsideText = createContext(false);

export interface LinkProps extends TextLook {
  onClick?: () => void;
  underline?: 'always' | 'hover' | 'none';
}

/** A link, on its own or within a `Text`. It opens nothing by itself: `onClick` does. */
export const Link = widget<LinkProps>('Link', { required: ['children'] }, (props) => {
  const { children, color = 'white', underline = 'always', onClick } = props;
  const { theme } = useTheme();
  const inside = useContext(InsideText);
  const { variant = inside ? undefined : 'link', weight = inside ? undefined : 400 } = props;
  // outside a text, the touch area of a link is as high as that of a button
  const reach = !inside && { paddingVertical: 12, marginVertical: -12 };
  // without a tab index, the tab key would skip a text in a browser
  const { press, isHeldBack } = usePress(onClick && ((_event?: unknown) => onClick()), { says: children });
  const keyboard = {
    tabIndex: 0,
    onKeyDown: (event: { key: string }) => event.key === 'Enter' && press(event),
  };
  return (
    <NativeText
      {...(onClick && keyboard)}
      role="link"
      allowFontScaling={false}
      accessibilityLabel={props.accessibilityLabel}
      testID={props.testId}
      onPress={onClick && press}
      style={[
        textStyle({ variant, weight, color }, theme),
        reach,
        underline === 'always' && { textDecorationLine: 'underline' },
        isHeldBack && { opacity: 0.7 },
      ]}
    >
      {children}
    </NativeText>
  );
});
