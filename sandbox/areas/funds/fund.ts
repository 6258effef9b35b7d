/*
 * Ties the requests around a fund and its investor's risk profile to the functions that answer
 * them, and builds one of those answers here: the sheet for a user who cannot order at once. That
 * sheet takes its words and its button from how far the user's account has come.
 */
import type { ActionDescriptor, ActionRequest } from '@/core/layout';
import { box, button, note, text } from '@/core/nodes';
import type { Area, Caller, PageAnswer } from '../../server/area';
import { hasBegun, NEEDED } from './accountPages';
import { allHoldings } from './fundHoldings';
import { fundPage, pendingOrders } from './fundPage';
import { holdingPage } from './holding';
import { fundSheet } from './pages';
import { profileOf, questionnaire, saveRiskProfile } from './riskProfile';

interface SheetAsked {
  params?: {
    queryParams?: {
      bottomSheetData?: string;
      kycDetails?: { is_ready_for_trade?: boolean; schemeRiskStatus?: string };
      /** Leads on to where the user wanted to go. */
      buttonOnClick?: ActionDescriptor;
    };
  };
}

/** The sheet on the page of a fund that says why the user cannot order at once. */
function sheet({ params = {} }: SheetAsked, caller: Caller): PageAnswer {
  // Each level has a default, so a request without parameters falls through to the general sheet
  // below.
  const { bottomSheetData, kycDetails = {}, buttonOnClick } = params.queryParams ?? {};
  if (bottomSheetData !== 'mutualFundAssetBottomSheet') return fundSheet;
  const close = button('Not now', { name: 'closeMutualFundBottomSheet' }, { variant: 'secondary' });
  const toAccount = { name: 'handleMFKycStatusBottomSheetNavigation', page: 'MF_PROCEED' } as const;
  // The first case that fits wins: a user who is ready to trade just confirms the risk, one who
  // has begun an account continues it, and the rest open one. In the first case the name stands
  // after the spread, so it replaces the action's own name while its other fields, such as page
  // and params, stay and still lead to the order.
  const [title, words, label, onClick]: [string, string, string, ActionRequest] =
    kycDetails.is_ready_for_trade
      ? [
          'Does this fund suit you?',
          `It has a ${kycDetails.schemeRiskStatus?.toLowerCase()} risk, and we do not know your risk profile yet.`,
          'I understand',
          { ...buttonOnClick, name: 'proceedWithRiskProfileCheck' } as ActionRequest,
        ]
      : hasBegun(caller)
        ? [
            'Your account is not open yet',
            'Continue where you left off, and you can invest.',
            'Continue',
            toAccount,
          ]
        : [
            'Open a mutual fund account first',
            `It takes a few minutes, once for all funds. ${NEEDED}`,
            'Open account',
            toAccount,
          ];
  return [
    text(title, { variant: 'header3', weight: 800, mb: 'xs' }),
    note(words, { mb: 'lg' }),
    box({ gap: 8 }, button(label, onClick), close),
  ];
}

/** The page of a fund, and how much risk its investor takes. */
export const fund: Area = {
  operations: {
    fetchMFPendingOrders: pendingOrders,
    getMutualFundsProfileBottomSheet: profileOf,
    // Nothing is stored; the params are sent back as they came.
    saveMFTosData: ({ params = [] }: { params?: readonly unknown[] }) => ({ data: params }),
    saveRiskProfile,
  },
  pages: {
    RISK_PROFILE: questionnaire,
    fetchPortfolioDetailsAPI: holdingPage,
    'getLayout assetHoldings': allHoldings,
    getMutualFundBottomSheetLayout: sheet,
    getMutualFundsAssetLayout: fundPage,
  },
};
