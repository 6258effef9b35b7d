import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { goBack } from '@/core/navigation/navigation';
import { WebPage } from '@/core/platform/WebPage';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { useTheme } from '@/design-system/theme/useTheme';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { useServerPage } from '@/sdui/page/useServerPage';

const request = { document: GET_LAYOUT, variables: { pageName: 'rewardTerms' }, tenant: 'CRYPTO' };
const TERMS = '/hc/en-us/articles/1000000000030-TERMS-OF-USE';

/** The terms of the rewards, an article of the help centre. */
export function RewardTerms() {
  const { layout } = useServerPage(request);
  const { screen } = useTheme();
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      {layout ? <LayoutNodes nodes={layout.nodes} /> : <PageHeader title="Reward terms" onBack={goBack} />}
      <WebPage address={`${calculatedENV('HELP_CENTRE_ORIGIN')}${TERMS}`} />
    </View>
  );
}
