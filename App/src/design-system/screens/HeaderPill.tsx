/*
 * Draws a rounded label with an optional icon, and makes it a button only if there is something to
 * call. The press goes through `usePress`, whose handler is attached to the pressable and whose
 * flag dims the pill to 70%. The content is a function of the pressed state, because border and
 * text change colour under the finger.
 */
import { Pressable } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { TouchArea } from '@/design-system/frame/TouchArea';
import { usePress } from '@/design-system/frame/usePress';
import { widget } from '@/design-system/frame/widget';
import type { IconName, Size } from '@/design-system/theme/vocabulary';

export interface HeaderPillProps {
  title?: string;
  icon?: IconName;
  iconSize?: Size;
  isBackground?: boolean;
  /**
   * Its presence also decides the role, whether the pill is accessible as one element, and whether
   * it is enabled.
   */
  onClick?: () => unknown;
}

/** A pill in a header. Without `onClick` it only shows its text. */
export const HeaderPill = widget<HeaderPillProps>(
  'HeaderPill',
  {},
  ({ title = '', icon, iconSize = 'xxs', isBackground, onClick, accessibilityLabel, testId }) => {
    // The inner function drops the press event, so `onClick` gets no arguments. Without `onClick`,
    // `usePress` receives undefined instead of a function that would fail when called.
    const { press, isHeldBack } = usePress(onClick && (() => onClick()), { says: title, haptic: 'soft' });
    return (
      <Pressable
        accessible={!!onClick}
        role={onClick && 'button'}
        accessibilityLabel={accessibilityLabel}
        testID={testId}
        disabled={!onClick}
        onPress={press}
        style={{ alignSelf: 'center', opacity: isHeldBack ? 0.7 : 1 }}
      >
        {({ pressed }) => (
          <>
            <TouchArea />
            <Card
              color={isBackground ? 'black1' : 'transparent'}
              borderColor={pressed ? 'black08' : 'white_secondary15'}
              radius="xl"
              px="xsm"
              py="xxs"
              gap={4}
              flexDirection="row"
              alignItems="center"
            >
              {!!icon && <Icon name={icon} size={iconSize} />}
              <Text variant="label2" weight={700} color={pressed ? 'grey05' : 'grey04'}>
                {title}
              </Text>
            </Card>
          </>
        )}
      </Pressable>
    );
  },
);
