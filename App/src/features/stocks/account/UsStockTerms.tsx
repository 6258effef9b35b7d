import { useRef } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { partnerPolicies } from '@/content/legal/partnerPolicies';
import { usStockTerms } from '@/content/legal/usStockTerms';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { type PageHandle, WebPage } from '@/core/platform/WebPage';
import { openBottomSheet } from '@/data/store/sheets';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { useTheme } from '@/design-system/theme/useTheme';
import { disclosures } from './papers';

interface TermsParams {
  title?: string;
  /** "policy" shows the policies of the partner, anything else our own terms. */
  type?: string;
  /** Leaving the page brings the declaration back. In an address this is a text. */
  oneClickKyc?: boolean | 'true';
}

declare module '@/core/navigation/routes' {
  interface Routes {
    US_STOCK_KYC_TNC: TermsParams;
  }
}

/** The terms for US stocks, to read. */
export function UsStockTerms({ route: { params = {} } }: ScreenProps<'US_STOCK_KYC_TNC'>) {
  const { title, type, oneClickKyc } = params;
  const page = useRef<PageHandle>(null);
  const canGoBack = useRef(false);
  const { screen, text } = useTheme();
  function back() {
    if (canGoBack.current) return page.current?.goBack();
    if (String(oneClickKyc) === 'true') openBottomSheet('oneClickKyc');
    return goBack();
  }
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      <BackGuard onBackHandler={back} />
      <PageHeader title={title || 'Article'} onBack={back} />
      <WebPage
        ref={page}
        html={type === 'policy' ? partnerPolicies() : usStockTerms(disclosures())}
        onNavigate={(state) => {
          canGoBack.current = state.canGoBack;
        }}
        onFail={back}
        placeholder={
          <View style={{ flex: 1, paddingTop: 36, backgroundColor: screen.black01 }}>
            <ActivityIndicator color={text.white} />
          </View>
        }
      />
    </View>
  );
}
