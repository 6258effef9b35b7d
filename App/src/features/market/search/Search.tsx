import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/routes';
import { SEARCH_DATA_LAYOUT } from '@/data/catalogue/home';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { space } from '@/design-system/theme/spacing';
import { Loading } from '@/features/shared/search/Loading';
import { SearchFrame } from '@/features/shared/search/SearchFrame';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { useOtherClasses } from './classes';

interface SearchParams {
  /** "CRYPTO" searches at the backend for coins, any other class at the one for mutual funds. */
  assetType?: string;
  /** Where the user comes from, for events. */
  page?: string;
  /** The user is looking for the coin of a price alert. */
  forPriceAlert?: boolean;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    ASSETSEARCH: SearchParams;
  }
}

export function Search({ route }: ScreenProps<'ASSETSEARCH'>) {
  const { assetType, forPriceAlert, ...origin } = route.params ?? {};
  const params = {
    assetType,
    page: origin.page,
    ...useOtherClasses(),
    // parameters from an address are texts
    forPriceAlert: String(forPriceAlert) === 'true',
  };
  const page = useServerPage({
    document: SEARCH_DATA_LAYOUT,
    variables: { params },
    tenant: assetType === 'CRYPTO' ? 'CRYPTO' : 'MUTUAL_FUNDS',
  });
  if (!page.isLoading) return <PageView page={page} isWhole />;
  return (
    <SearchFrame field={<Shimmer style={{ height: space(14), borderRadius: 12 }} />}>
      <View style={{ paddingHorizontal: space(4), paddingTop: space(2) }}>
        <Loading rows={2} />
      </View>
    </SearchFrame>
  );
}
