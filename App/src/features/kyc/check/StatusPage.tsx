import type { TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { useFocused } from '@/core/react/focus';
import { useDebounce } from '@/core/react/useDebounce';
import { attempt } from '@/core/telemetry/attempt';
import { DIGIO_KYC_STATUS_SCREEN_V3, MANUAL_KYC_STATUS_SCREEN_LAYOUT_V3 } from '@/data/catalogue/kyc';
import { type ReadEntry, useStore } from '@/data/store/useStore';
import { LoaderBackdrop } from '@/design-system/screens/Backdrop';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { isExpressFirst } from '@/features/shared/identity/express';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { leaveCheck, useCheckFlow } from './flow';
import { loadProfile } from './profile';

interface StatusParams {
  /** Whether the page was opened by itself, and not as a step of a check. */
  isMainPage?: boolean;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    DIGIO_KYC_STATUS: StatusParams;
    KYC: StatusParams;
    KYC_MAIN: StatusParams;
  }
}

const PROFILE = [
  'is_kyc_complete',
  'is_rekyc_enabled',
  'is_lm_pan_mismatch',
  'is_pmla_done',
  'is_verified_email',
  'pan_kyc_status',
  'identity_kyc_status',
  'additional_data.activeKycFlow',
];
const PROGRESS = ['basic_kyc_status', 'express_kyc_status'];

/** How far the user is with each step. The rest of the profile may change with every answer. */
const standing = (entry: ReadEntry) =>
  JSON.stringify([
    ...PROFILE.map((field) => entry(`userInfo.${field}`)),
    ...PROGRESS.map((field) => entry(`kycProgressStatus.${field}`)),
  ]);

/** Loads the page again when a step has moved on, and whenever the user comes back from one. */
function useUpToDate(refresh: () => unknown) {
  const isFocused = useFocused();
  useEffect(() => {
    if (isFocused) void attempt(loadProfile);
  }, [isFocused]);

  const reached = useStore(({ kyc }, entry) => `${standing(entry)} ${kyc.kycStepDone}`);
  const isOpen = useRef(false);
  const reload = useEffectEvent(() => void refresh());
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever has moved on
  useEffect(() => {
    if (!isFocused) return;
    if (isOpen.current) reload();
    isOpen.current = true;
  }, [isFocused, reached]);
}

interface StepsProps {
  // biome-ignore lint/suspicious/noExplicitAny: both queries take the same record
  document: TypedDocumentNode<any, any>;
  /** Parameters that only this query takes. */
  more: object;
  patches?: Patches;
}

/** The steps of the identity check: those that are done, and those that are missing, with a way to each. */
function Steps({ document, more, patches }: StepsProps) {
  useCheckFlow();
  const params = useStore((state, entry) => ({
    isBankAccountVerified: entry('isBankAccountVerified'),
    lmUserInfo: entry('lmUserInfo'),
    isKYCDigioFirstActivatedXP: isExpressFirst(state, entry),
  }));
  const page = useServerPage({ document, variables: { params: { ...params, ...more } } });
  useUpToDate(() => page.refresh('changed'));
  const isBusy = useDebounce(page.isRefreshing, 300) && page.isRefreshing;
  return (
    <>
      <BackGuard onBackHandler={leaveCheck} isForPage />
      {/* the page itself does not show that it loads again: the veil does */}
      <PageView
        page={{ ...page, isRefreshing: false, isPulled: false }}
        patches={patches}
        body={{ shimmerType: 'kyc_steps', stickyHeaderIndex: 1 }}
      />
      {isBusy && <LoaderBackdrop />}
    </>
  );
}

/** Marks of the steps look the same in both themes. */
const verificationCard = (node: LayoutNode) => withAttributes(node, { leftIconSameForLight: true });
const hidden = () => null;
const patches = { verificationCard };
/** Inside the tab of coins this page's footer is hidden, because the tab has its own. */
const amongCoins = {
  verificationCard,
  lmFooter_cardContainer_main_new: hidden,
  lmFooter_cardContainer_main_old: hidden,
};

/** The steps of the check, which the user goes through one by one. */
export function StatusPage({ route: { params } }: ScreenProps<'KYC' | 'KYC_MAIN'>) {
  const isMainPage = params?.isMainPage === true;
  const isMutualFundEnabled = useStore(
    ({ authReducer }) => isMainPage && authReducer.authState.isMutualFundsEnabled,
  );
  const isAmongCoins = useStore((_, entry) => isMainPage && entry('selectedDynamicTabType') === 'crypto');
  return (
    <Steps
      document={MANUAL_KYC_STATUS_SCREEN_LAYOUT_V3}
      more={{ isMutualFundEnabled, mainPage: isMainPage }}
      patches={isAmongCoins ? amongCoins : patches}
    />
  );
}

/** The result of the check by Aadhaar. */
export function ExpressStatusPage({ route: { params } }: ScreenProps<'DIGIO_KYC_STATUS'>) {
  const isMainPage = params?.isMainPage === true;
  const isMutualFundsEnabled = useStore(
    ({ authReducer }) => isMainPage && authReducer.authState.isMutualFundsEnabled,
  );
  return <Steps document={DIGIO_KYC_STATUS_SCREEN_V3} more={{ isMutualFundsEnabled }} />;
}
