import { View } from 'react-native';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Image } from '@/design-system/basics/Image';
import { widget } from '@/design-system/frame/widget';

export interface StackedIconsProps {
  iconsData?: readonly { src: string }[];
  /** Pixels of each disc. */
  width?: number;
  /** Pixels from one disc to the next; negative where they overlap. */
  translateValue?: number;
  cardProps?: CardProps;
}

/** Logos on discs that overlap like coins. */
export const StackedIcons = widget<StackedIconsProps>(
  'StackedIcons',
  { fetched: { iconsData: 'object' }, kinds: { translateValue: 'number' } },
  ({ iconsData = [], width = 42, translateValue = -14, cardProps }) => (
    <View style={{ flexDirection: 'row' }}>
      {iconsData.map(({ src }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same logo may come twice
        <View key={i} style={{ width, marginLeft: i ? translateValue : 0 }}>
          <Card
            radius="xxl"
            color="white_white"
            p="xs"
            borderColor="grey_grey"
            isOverflowHidden
            {...cardProps}
          >
            <Image src={src} isFullWidth aspectRatio={1} />
          </Card>
        </View>
      ))}
    </View>
  ),
);
