import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Gradient } from '@/design-system/basics/Gradient';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, IconName } from '@/design-system/theme/vocabulary';

export interface SafetyInfoCardProps {
  leftIcon: IconName;
  leftText: string;
  rightIcon: IconName;
  rightText: string;
  backgroundColor?: CardColour;
}

const Half = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={{ flex: 1, flexDirection: 'row', alignItems: 'center', gap: space(2) }}>
    <Icon name={icon} size="md" />
    <Text variant="value4" weight={700} color="grey01_black04" flexShrink={1}>
      {text}
    </Text>
  </View>
);

/** Two reasons for trust, side by side. */
export const SafetyInfoCard = widget<SafetyInfoCardProps>(
  'SafetyInfoCard',
  {
    required: ['leftIcon', 'rightIcon', 'leftText', 'rightText'],
    fetched: { leftIcon: 'text', rightIcon: 'text', leftText: 'text', rightText: 'text' },
  },
  ({ leftIcon, leftText, rightIcon, rightText, backgroundColor = 'black02' }) => {
    const { white } = useTheme().card;
    return (
      <Card color={backgroundColor} px="sm" py="xsm" gap={space(3)} flexDirection="row">
        <Half icon={leftIcon} text={leftText} />
        <View style={{ width: space(0.5) }}>
          <Gradient colours={[fade(white, 0), white, fade(white, 0)]} />
        </View>
        <Half icon={rightIcon} text={rightText} />
      </Card>
    );
  },
);
