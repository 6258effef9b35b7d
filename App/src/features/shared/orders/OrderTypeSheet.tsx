import { View } from 'react-native';
import { Badge } from '@/design-system/basics/Badge';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { BadgeVariant } from '@/design-system/theme/vocabulary';

/** The explanation of an order type. */
export interface OrderType {
  label?: string;
  descriptionTitle?: string;
  descriptionInfo?: string | readonly string[];
  /** Badges beside its title, such as "New". */
  tag?: readonly string[];
}

/** The backend sends one text or a list of texts. */
const textsIn = (texts: unknown) => [texts].flat().filter((text) => typeof text === 'string');

interface OrderTypeSheetProps {
  title?: string;
  types: readonly OrderType[];
  isVisible: boolean;
  onClose: () => void;
}

export const OrderTypeSheet = ({ title, types, ...sheet }: OrderTypeSheetProps) => (
  <BottomSheet {...sheet}>
    <View style={{ gap: 24 }}>
      {!!title && (
        <Text variant="label1" weight={700} color="grey01_black04">
          {title}
        </Text>
      )}
      {types.map(({ label, descriptionTitle, descriptionInfo, tag }) => (
        <View key={label} style={{ gap: 8 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
            <Text variant="header3" weight={800} flexShrink={1}>
              {descriptionTitle}
            </Text>
            {textsIn(tag).map((word) => (
              <Badge key={word} variant={word.toLowerCase() as BadgeVariant} isRounded>
                {word}
              </Badge>
            ))}
          </View>
          {textsIn(descriptionInfo).map((info) => (
            <Text key={info} variant="title2" weight={400} color="grey01_black04">
              {info}
            </Text>
          ))}
        </View>
      ))}
    </View>
  </BottomSheet>
);
