/*
 * Lays out steps in columns of equal width, each a coloured bar with two texts below it, under a
 * row for the optional icons. `currentIndex` decides which bars look completed and which step is
 * announced as the current one. The props for single parts are spread after the defaults, so they
 * change a detail of the look and keep the rest.
 */
import { View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import { asStep } from './currentStep';

export interface TimelineProps {
  /**
   * `data` is the upper text, `text` the lower one. Of three steps with `currentIndex` 1, bars 0
   * and 1 are completed and bar 2 is pending; with -1 all are pending.
   */
  data: readonly { data: string; text: string }[];
  /** The step that is reached, counted from 0. */
  currentIndex: number;
  wrapperProps?: CardProps;
  /** Icons above the two ends. */
  startIconProps?: IconProps;
  /**
   * Without a start icon this one sits at the left, where a `space-between` row puts a single
   * item.
   */
  endIconProps?: IconProps;
  dataTextProps?: TextRecord;
  labelTextProps?: TextRecord;
  completedStepProps?: CardProps;
  pendingStepProps?: CardProps;
}

/** Steps from left to right, each with two short texts. */
export const Timeline = widget<TimelineProps>(
  'Timeline',
  { required: ['data', 'currentIndex'] },
  ({ data, currentIndex, startIconProps, endIconProps, ...props }) => (
    <Card color="black01" p="sm" gap={4} {...props.wrapperProps}>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
        {!!startIconProps && <Icon size="xxs" {...startIconProps} />}
        {!!endIconProps && <Icon size="xxs" {...endIconProps} />}
      </View>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {inOrder(data, (step, i) => (
          <View {...asStep(i === currentIndex)} style={{ flex: 1 }}>
            {i <= currentIndex ? (
              <Hr height={6} color="market_up" {...props.completedStepProps} />
            ) : (
              <Hr height={6} color="blue09" {...props.pendingStepProps} />
            )}
            <Text mt="1b" variant="tag" weight={800} color="blue09" {...props.dataTextProps}>
              {step.data}
            </Text>
            <Text variant="tag" weight={700} color="grey01_black04" {...props.labelTextProps}>
              {step.text}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  ),
);
