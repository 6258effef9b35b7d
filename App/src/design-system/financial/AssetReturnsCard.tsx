import { useState } from 'react';
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { Card } from '@/design-system/basics/Card';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Image, type ImageProps } from '@/design-system/basics/Image';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { SwitchButton } from '@/design-system/fields/SwitchButton';
import { widget } from '@/design-system/frame/widget';
import type { Margins } from '@/design-system/theme/spacing';
import type { CardColour, IconName } from '@/design-system/theme/vocabulary';
import { Captioned } from './kit/Captioned';
import { ChangeText, type ChangeTextProps } from './kit/ChangeText';
import { isLong } from './kit/figures';
import { SideBySide } from './kit/SideBySide';

export interface AssetReturnsCardProps extends Margins {
  firstTitle: string;
  firstValue: string;
  secondTitle?: string;
  secondValue?: string;
  /** Address of the picture; an empty text for none. */
  imageSrc?: string;
  imageProps?: Partial<ImageProps>;
  footerTitle?: string;
  footerIcon?: IconName;
  footerIconSrc?: string;
  onFooterIconClick?: () => unknown;
  footerProps?: IconProps;
  /** Labels of a switch in place of the footer's title: one for the returns of all time, one for those of a day. */
  switchButtonLabels?: readonly string[];
  /** What each label stands for: "change" is all time. */
  switchButtonLabelValues?: readonly string[];
  change?: string;
  dayChange?: string;
  percentage?: number;
  dayPercentage?: number;
  changeProps?: TextRecord;
  percentageProps?: ChangeTextProps;
  firstTitleProps?: TextRecord;
  firstValueProps?: TextRecord;
  secondTitleProps?: TextRecord;
  secondValueProps?: TextRecord;
  footerTitleProps?: TextRecord;
  backgroundColor?: CardColour;
  onClick?: (event?: unknown) => unknown;
}

/** The returns of a holding, in total and of one day. */
export const AssetReturnsCard = widget<AssetReturnsCardProps>(
  'AssetReturnsCard',
  {
    required: ['firstTitle', 'firstValue'],
    fetched: { firstTitle: 'text', firstValue: 'text' },
    missingMessage: 'Error in AssetReturnsCard',
  },
  ({
    imageSrc = `${calculatedENV('ASSET_URL')}/assets/ie_total_returns.png`,
    switchButtonLabels: labels = [],
    switchButtonLabelValues: given = [],
    ...card
  }) => {
    const [chosen, choose] = useState(0);
    // without `switchButtonLabelValues`, the first label stands for all time
    const meanings = given.length > 0 ? given : ['change'];
    const isOneDay = labels.length > 0 && meanings[chosen] !== 'change';
    const { m, mx, my, mt, mr, mb, ml } = card;
    const variant = isLong(card.firstValue, card.secondValue) ? 'title3' : 'title1';
    const figure = (title = '', value = '', titleProps?: TextRecord, valueProps?: TextRecord) => (
      <Captioned caption={title} captionProps={{ color: 'grey11', ...titleProps }}>
        <Text variant={variant} weight={700} color="grey04" {...valueProps}>
          {value}
        </Text>
      </Captioned>
    );
    return (
      <Card
        color={card.backgroundColor ?? 'action'}
        onClick={card.onClick}
        {...{ m, mx, my, mt, mr, mb, ml }}
      >
        <Card color="black" m="1/4b" px="xsm" py="lg" gap={12} flexDirection="row" alignItems="center">
          {!!imageSrc && <Image src={imageSrc} width={50} resizeMode="contain" {...card.imageProps} />}
          <View style={{ flex: 1 }}>
            <SideBySide gap={12}>
              {figure(card.firstTitle, card.firstValue, card.firstTitleProps, card.firstValueProps)}
              {figure(card.secondTitle, card.secondValue, card.secondTitleProps, card.secondValueProps)}
            </SideBySide>
          </View>
        </Card>
        <Card
          px="4b"
          py="3b"
          gap={8}
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          justifyContent="space-between"
        >
          {labels.length > 0 ? (
            <SwitchButton labels={labels} onClick={choose} />
          ) : (
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
              <Text variant="label2" weight={700} color="white_white" {...card.footerTitleProps}>
                {card.footerTitle ?? 'Total Returns'}
              </Text>
              {(card.footerIcon || card.footerIconSrc) && (
                <Icon
                  name={card.footerIcon}
                  src={card.footerIconSrc}
                  size="xxs"
                  sameForLight
                  isPadding
                  onClick={card.onFooterIconClick && (() => card.onFooterIconClick?.())}
                  {...card.footerProps}
                />
              )}
            </View>
          )}
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
            <Text variant="label1" weight={700} color="white_white" {...card.changeProps}>
              {(isOneDay ? card.dayChange : card.change) ?? ''}
            </Text>
            <ChangeText
              value={isOneDay ? card.dayPercentage : card.percentage}
              variant="label1"
              colours={onAction}
              {...card.percentageProps}
            />
          </View>
        </Card>
      </Card>
    );
  },
);

/** Green and red are hard to read on the blue of an action. */
const onAction = ['positive', 'secondary07', 'white_white'] as const;
