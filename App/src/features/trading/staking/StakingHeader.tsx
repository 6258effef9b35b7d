import { goBack } from '@/core/navigation/navigation';
import { Text } from '@/design-system/basics/Text';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { openFaq } from './faq';

/** The header of the staking pages. */
export const StakingHeader = ({ title = 'Earn' }: { title?: string }) => (
  <PageHeader title={title} onBack={goBack}>
    <Text
      variant="body"
      weight={800}
      color="blue01"
      addHitSlop
      onClick={() => openFaq({ page: 'Earn Home Page' })}
    >
      FAQs
    </Text>
  </PageHeader>
);
