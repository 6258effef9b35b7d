import { own } from '@/core/records';
import { useStore } from '@/data/store/useStore';

/** The asset class as routes name it. */
export const routeTypeOf = (assetType: string) => (assetType === 'crypto' ? 'CRYPTO' : 'USST');

const spoken = { crypto: 'Crypto', us_stocks: 'US Stocks', fd: 'FD', mf: 'MF' };
export const spokenType = (assetType = '') => own(spoken, assetType.toLowerCase());

/** Which asset classes besides crypto the user can search. */
export const useOtherClasses = () =>
  useStore(({ authReducer }) => {
    const { isUSStockEnabled, isMutualFundsEnabled } = authReducer.authState;
    return { isUSStockEnabled, isMutualFundsEnabled };
  });
