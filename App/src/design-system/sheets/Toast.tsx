import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOut } from 'react-native-reanimated';
import { useRoom } from '@/core/platform/useRoom';
import { useSeen } from '@/core/react/focus';
import { Box } from '@/design-system/basics/Box';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Spoken } from '@/design-system/basics/Spoken';
import { Text } from '@/design-system/basics/Text';
import { useInsets } from '@/design-system/frame/useInsets';
import { widget } from '@/design-system/frame/widget';
import {
  addToastHost,
  closeToast,
  type ShownToast,
  type ToastContent,
  type ToastLook,
  toastLooks,
} from './toasts';

/** Where toasts appear. The app has one above its screens; a screen or a modal that covers that has its own. */
export function Toast() {
  const [toast, setToast] = useState<ShownToast>();
  const isSeen = useSeen();
  useEffect(() => (isSeen ? addToastHost(setToast) : undefined), [isSeen]);

  const insets = useInsets();
  const room = useRoom();
  const isLow = toast?.position === 'bottom';
  const place = isLow
    ? { bottom: Math.max(insets.bottom, room.covered) + 40 }
    : { top: Math.max(insets.top + 8, toast?.topOffset ?? 40) };
  const look = toast && toastLooks[toast.type];
  return (
    <Spoken {...room.measured} words={toast?.props?.title} again={toast?.id} style={styles.host}>
      {look && (
        <Animated.View
          key={toast.id}
          entering={(isLow ? FadeInDown : FadeInUp).duration(200)}
          exiting={FadeOut.duration(150)}
          style={[styles.place, place]}
        >
          <ToastCard {...toast.props} theme={look.theme ?? toast.props?.theme} look={look} />
        </Animated.View>
      )}
    </Spoken>
  );
}

const ToastCard = widget<ToastContent & { look: ToastLook }>('Toast', {}, ({ look, ...props }) => {
  const { titleColor, closeIconName = 'close_black' } = { ...props, ...look };
  return (
    <Card
      color={look.color}
      p={props.customChildren ? 'zero' : 'sm'}
      flexDirection="row"
      justifyContent="space-between"
      alignItems="flex-start"
      width="100%"
      maxWidth={480}
      testId={props.testId}
    >
      {props.customChildren ?? (
        <>
          {!!props.iconName && <Icon name={props.iconName} size={props.iconSize} />}
          <Box flex={1} px="2b" py="1/2b">
            <Text
              variant="label1"
              weight={700}
              color={titleColor}
              accessibilityLabel={props.titleAccessLabel}
              testId={props.toastLabelTestId}
            >
              {props.title}
            </Text>
          </Box>
          {props.isDismissible && (
            <Icon
              name={closeIconName}
              size="xs"
              isPadding
              accessibilityLabel="Close"
              onClick={() => {
                props.onClose?.();
                closeToast();
              }}
            />
          )}
        </>
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, zIndex: 2, pointerEvents: 'box-none' },
  place: { position: 'absolute', left: 24, right: 24, alignItems: 'center', pointerEvents: 'box-none' },
});
