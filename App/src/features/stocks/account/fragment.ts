import { LateFile } from '@/core/lateFile';
import { fragment } from '@/core/layout';
import { lateComponent } from '@/core/react/later';
import { AwaitedContent } from '@/features/shared/sheets/LayoutSheet';
import {
  AccountCreationFailedUsStock,
  AccountUnderReviewUsStock,
  StartTradingUsStock,
} from './accountPrompts';
import { routes } from './routes';
import {
  handleNavigationPostUSKycValidation,
  handleOneClickKycDirect,
  oneClickBackNav,
} from './usStockAccount';

const declaration = new LateFile(() => import('./OneClickKyc'));

export const account = fragment({
  routes,
  actions: {
    goToPagePostUSKycValidation: { run: handleNavigationPostUSKycValidation, logs: false },
    handleOneClickKyc: handleOneClickKycDirect,
    oneClickBackNav: { run: oneClickBackNav, logs: false },
  },
  sheets: {
    accountCreationFailedUsStock: () => AccountCreationFailedUsStock,
    accountUnderReviewUsStock: () => AccountUnderReviewUsStock,
    oneClickKyc: lateComponent(declaration, 'OneClickKyc', AwaitedContent),
    startTradingUsStock: () => StartTradingUsStock,
  },
});
