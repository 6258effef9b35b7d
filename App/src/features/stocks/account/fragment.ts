import { LateFile } from '@/core/lateFile';
import { fragment } from '@/core/layout';
import { lateComponent } from '@/core/react/later';
import { AwaitedContent } from '@/features/shared/sheets/LayoutSheet';
import { openDeclaration, openWithAccount, returnToDeclaration } from './accountGate';
import {
  AccountCreationFailedUsStock,
  AccountUnderReviewUsStock,
  StartTradingUsStock,
} from './accountPrompts';
import { routes } from './routes';

const declaration = new LateFile(() => import('./OneClickKyc'));

export const account = fragment({
  routes,
  actions: {
    goToPagePostUSKycValidation: { run: (next) => openWithAccount(next), logs: false },
    handleOneClickKyc: openDeclaration,
    oneClickBackNav: { run: returnToDeclaration, logs: false },
  },
  sheets: {
    accountCreationFailedUsStock: () => AccountCreationFailedUsStock,
    accountUnderReviewUsStock: () => AccountUnderReviewUsStock,
    oneClickKyc: lateComponent(declaration, 'OneClickKyc', AwaitedContent),
    startTradingUsStock: () => StartTradingUsStock,
  },
});
