import { fragment } from '@/core/layout';
import { AssetCardLite } from './assets/AssetCardLite';
import { AssetCardLiteWrapper } from './assets/AssetCardLiteWrapper';
import { AssetListCardWrapper } from './assets/AssetListCardWrapper';
import { useAssetRealtime, useTopAssetsRealtime } from './assets/lists';
import { WatchlistStar } from './assets/WatchlistStar';
import { useUpdateWatchlist, useWatchlistRealtime } from './assets/watchlistHooks';
import { handleWatchListClick } from './assets/watchlistPicker';
import { TermsSheet } from './consents/TermsSheet';
import { useTosCheckBox, useTosSubmitButton } from './consents/termsHooks';
import { useBankAdditionHelp, useUserVerificationHelp } from './helpByTab';
import { routes } from './routes';
import { initSecureActionWrapper } from './stepUp/initSecureActionWrapper';
import { useUserTables } from './useUserTables';

export const shared = fragment({
  routes,
  components: {
    AssetCardLiteMF: () => AssetCardLite,
    assetCardLite: () => AssetCardLiteWrapper,
    assetsListCard: () => AssetListCardWrapper,
    watchlistStar: () => WatchlistStar,
  },
  actions: {
    handleWatchListClick: { run: handleWatchListClick, logs: false },
    initSecureActionWrapper: { run: initSecureActionWrapper, logs: false },
  },
  hooks: {
    bankAdditionFormHelp_main: useBankAdditionHelp,
    listContainer_popular: useAssetRealtime,
    listContainer_topAssets: useTopAssetsRealtime,
    listContainer_watchlist: useWatchlistRealtime,
    tosCheckBox: useTosCheckBox,
    tosSubmitButton: useTosSubmitButton,
    useUpdateWatchlist,
    userVerificationFormHelp_main: useUserVerificationHelp,
  },
  sheets: {
    tosBottomSheet: () => TermsSheet,
  },
  live: { useUserTables },
});
