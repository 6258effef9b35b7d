import { goBack } from '@/core/navigation/navigation';
import { Icon } from '@/design-system/basics/Icon';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { Header } from '@/design-system/screens/Header';
import { openFaq } from './faq';

interface StakingHeaderProps extends Pick<TextProps, 'variant' | 'weight'> {
  title?: string;
}

/** The header of the staking pages. */
export const StakingHeader = ({ title = 'Earn', variant = 'header3', weight = 800 }: StakingHeaderProps) => (
  <Header gradientColor="black_dark" pt="sm" pb="sm">
    <Icon name="left_arrow_white" isPadding accessibilityLabel="Back" onClick={goBack} />
    <Text variant={variant} weight={weight} renderAs="h1">
      {title}
    </Text>
    <Text
      variant="body"
      weight={800}
      color="blue01"
      addHitSlop
      onClick={() => openFaq({ page: 'Earn Home Page' })}
    >
      FAQs
    </Text>
  </Header>
);
