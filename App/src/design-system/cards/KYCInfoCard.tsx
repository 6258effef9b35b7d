import { Children } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  CardColour,
  MarginKey,
  PaddingKey,
  TextColour,
  TextVariant,
} from '@/design-system/theme/vocabulary';

export interface KYCInfoCardProps {
  title?: string;
  titleColor?: TextColour;
  titleSize?: TextVariant;
  titleAccessLabel?: string;
  cardColor?: CardColour;
  pt?: PaddingKey;
  pb?: PaddingKey;
  mx?: MarginKey;
  /** A line between two columns. */
  addDivider?: boolean;
  borderColor?: CardColour;
}

/** What is needed for an identity check, side by side. */
export const KYCInfoCard = widget<KYCInfoCardProps>(
  'KYCInfoCard',
  {},
  ({ children, title, cardColor = 'black01', pt = 'md', pb = 'md', borderColor = 'white', ...props }) => {
    const line = useTheme().card[borderColor];
    return (
      <Card color={cardColor} radius="sm" px="xs" pt={pt} pb={pb} mx={props.mx} gap={space(6)}>
        {!!title && (
          <Text
            variant={props.titleSize}
            color={props.titleColor}
            textAlign="center"
            accessibilityLabel={props.titleAccessLabel}
            testId="kycInfoCard-title-test"
          >
            {title}
          </Text>
        )}
        <View style={{ flexDirection: 'row' }}>
          {Children.map(children, (child, i) => (
            <View
              testID={`kycInfoCard-divider-test-${i}`}
              style={{
                flex: 1,
                paddingHorizontal: space(3),
                borderLeftWidth: props.addDivider && i ? 1 : 0,
                borderColor: line,
              }}
            >
              {child}
            </View>
          ))}
        </View>
      </Card>
    );
  },
);
