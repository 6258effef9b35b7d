/*
 * Draws a share offering as a row: the logo with an optional tag on the left, and on the right the
 * name above the sector and the date. Nearly everything arrives as property records for the basic
 * components. They are spread after the defaults, so a caller can replace most of the look, and a
 * part whose record or text is missing is left out. The name is split into words that are drawn
 * one by one, with the SME badge as a last item in the same wrapping row.
 */
import { View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { CoinIcon, type CoinIconProps } from '@/design-system/basics/CoinIcon';
import { IconWithText, type IconWithTextProps } from '@/design-system/basics/IconWithText';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { Margins } from '@/design-system/theme/spacing';
import { Captioned } from './kit/Captioned';

export interface IPOCardV2Props extends Margins {
  /** The company's name. */
  titleProps?: TextRecord;
  /**
   * Missing or empty, it removes the logo column, and the tag with it, since the tag is placed
   * inside that column.
   */
  iconProps?: CoinIconProps;
  /** Lies over the logo. */
  tagProps?: { textProps?: TextRecord; cardProps?: CardProps };
  /**
   * Drawn if it has at least one key. Its icon size is set after the spread, so a size given here
   * has no effect.
   */
  rightIconWithTextProps?: IconWithTextProps;
  rightIconWithTextWrapperProps?: CardProps;
  /**
   * Its children are the text that is shown. Without them the caption is left out as well.
   */
  sectorProps?: TextRecord;
  /** Look of the caption "Sector". */
  subTitleProps?: TextRecord;
  /**
   * Works like the sector: without children, neither the date nor its caption appears.
   */
  dateProps?: TextRecord;
  /** The caption of the date: "Closes" unless it says something else. */
  dateTitleProps?: TextRecord;
  /**
   * Adds the badge behind the last word of the name, where it wraps as if it were one more word.
   */
  isSME?: boolean;
  /**
   * Spread last on the outer card, so it wins over the margins, the padding and even the `onClick`
   * given beside it.
   */
  wrapperProps?: CardProps;
  onClick?: (event?: unknown) => unknown;
}

/**
 * Treats an empty record like a missing one, so `{}` doesn't lead to a logo or an icon without
 * content. A key whose value is undefined still counts.
 */
const isFilled = (record: object | undefined) => Object.keys(record ?? {}).length > 0;

/** A company whose shares are offered for the first time. */
export const IPOCardV2 = widget<IPOCardV2Props>(
  'IPOCardV2',
  { isUsable: ({ titleProps }) => titleProps !== null },
  ({ titleProps, iconProps, tagProps, sectorProps, dateProps, dateTitleProps, ...props }) => {
    // Margins and the press handler are picked by name, so that the other properties, such as
    // `isSME`, don't reach the Card. A new margin property has to be added here and in the spread
    // below.
    const { m, mx, my, mt, mb, ml, mr, onClick } = props;
    // Its children decide whether the tag is drawn. They also supply its text through the spread,
    // while each word of the name replaces the children of `titleProps`.
    const tag = tagProps?.textProps;
    return (
      <Card
        {...{ m, mx, my, mt, mb, ml, mr, onClick }}
        role={onClick && 'button'}
        isOverflowHidden
        p="sm"
        flexDirection="row"
        gap={12}
        {...props.wrapperProps}
      >
        {isFilled(iconProps) && (
          <View style={{ alignItems: 'center' }}>
            <CoinIcon hasBackground addBorder defaultPadding="zero" {...iconProps} />
            {!!tag?.children && (
              <Card
                position="absolute"
                top={32}
                borderColor="white_white"
                color="yellow_secondary12"
                radius="xs"
                {...tagProps?.cardProps}
              >
                <Text mx="1b" variant="tag" weight={800} color="black01" {...tag} />
              </Card>
            )}
          </View>
        )}
        <View style={{ flex: 1, gap: 4 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
            <View
              style={{ flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 }}
            >
              {words(titleProps?.children).map((word, i) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a name may hold a word twice
                <Text key={i} variant="label2" weight={700} color="secondary20" {...titleProps}>
                  {word}
                </Text>
              ))}
              {props.isSME && (
                <Card color="blue09" radius="xxs">
                  <Text mx="1b" variant="tag" weight={700} color="blue01">
                    SME
                  </Text>
                </Card>
              )}
            </View>
            {isFilled(props.rightIconWithTextProps) && (
              <Card {...props.rightIconWithTextWrapperProps}>
                <IconWithText {...props.rightIconWithTextProps} iconSize="xs" />
              </Card>
            )}
          </View>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
            {!!sectorProps?.children && (
              <Captioned
                caption="Sector"
                captionProps={{ variant: 'tag', color: 'grey01_black04', ...props.subTitleProps }}
              >
                <Text variant="label2" weight={700} {...sectorProps} />
              </Captioned>
            )}
            {!!dateProps?.children && (
              <Captioned
                align="flex-end"
                caption={String(dateTitleProps?.children ?? 'Closes')}
                captionProps={{ variant: 'tag', color: 'grey01_black04', ...dateTitleProps }}
              >
                <Text variant="label2" weight={800} color="grey04" {...dateProps} />
              </Captioned>
            )}
          </View>
        </View>
      </Card>
    );
  },
);

/** The words of a name. They wrap one by one, so that a badge can follow the last one. */
const words = (name: unknown) => (typeof name === 'string' ? name.split(' ').filter(Boolean) : []);
