/*
 * Sets an icon beside a title and a second line, each described by its own props object. Defaults
 * are spread first and the caller's objects after them, so the caller wins. A part without content
 * is left out.
 */
import { View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { Margins } from '@/design-system/theme/spacing';

export interface BulletPointProps extends Margins {
  /**
   * `isUsable` turns down null here, while a title that is merely left out passes and is not
   * drawn.
   */
  titleProps?: TextRecord;
  subTitleProps?: TextRecord;
  /**
   * Needs a `name` or a `src`; other fields alone draw no icon.
   */
  iconProps?: IconProps;
  /**
   * Spread last on the card, so it beats the margins, `onClick` and all the fixed looks there.
   */
  wrapperProps?: CardProps;
  /**
   * Also gives the card the role of a button.
   */
  onClick?: (event?: unknown) => unknown;
}

/**
 * The start for both lines of text; either can replace single fields of it, such as the colour.
 */
const look = { variant: 'label2', weight: 700, color: 'secondary20' } as const;

/** One point of an explanation. */
export const BulletPoint = widget<BulletPointProps>(
  'BulletPoint',
  { isUsable: ({ titleProps }) => titleProps !== null },
  ({ titleProps, subTitleProps, iconProps, wrapperProps, onClick, m, mx, my, mt, mb, ml, mr }) => (
    <Card
      {...{ m, mx, my, mt, mb, ml, mr, onClick }}
      role={onClick && 'button'}
      color="black"
      colorOpacity="4B"
      borderColor="black03_grey"
      isOverflowHidden
      p="xsm"
      flexDirection="row"
      gap={12}
      {...wrapperProps}
    >
      {!!(iconProps?.name || iconProps?.src) && <Icon {...iconProps} />}
      <View style={{ flex: 1, gap: 4 }}>
        {!!titleProps?.children && <Text {...look} {...titleProps} />}
        {!!subTitleProps?.children && <Text {...look} {...subTitleProps} />}
      </View>
    </Card>
  ),
);
