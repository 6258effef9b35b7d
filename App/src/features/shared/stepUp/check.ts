import type { ActionDescriptor } from '@/core/layout';
import type { RouteName } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import type { PlaceToLook } from '@/features/shared/outcome/placesToLook';

/** The action that the check protects. It decides which codes the backend asks for. */
export type UseCase =
  'BANK_ACCOUNT_ADD' | 'MUTUAL_FUND_TRADE' | 'RESET_PIN' | 'US_STOCKS_WITHDRAWAL' | 'WITHDRAWAL';

/**
 * What happens after the check: `callbackAction`, else `verifySuccessAction`, else the page `route`. The pages of the
 * check are closed by then. When the service itself carries something out, `params.message` tells that to a user who
 * has gone to another page.
 */
export interface FinalPage {
  callbackAction?: () => unknown;
  /** An action of the registry, by name. */
  verifySuccessAction?: { action?: string; params?: ActionDescriptor };
  /** The page to open, with `params` and the id of the check as `secureActionUUID`. */
  route?: RouteName;
  /**
   * The parameters of that page. For mutual funds, the texts of the check's pages also depend on them, such as on
   * `consentPage`.
   */
  params?: Readonly<AnyRecord>;
  asset?: string;
  /** Name of the page in analytics events. */
  page?: string;
  /** Called when it is known whether the check could be started. */
  onStateChange?: (state: 'success' | 'error') => void;
  /** Where the user can see what the service has carried out itself. */
  place?: PlaceToLook;
  /** Asked before the first page of the check opens. */
  isStillWanted?: () => boolean;
  /**
   * Called when the last code was accepted, wherever the user is. The action that the check protects must not be
   * offered again.
   */
  onEnd?: () => void;
}

/** One check, from its start to its end; all its pages share this record. */
export interface Check {
  readonly useCase: UseCase;
  readonly final: FinalPage;
  /** Name of the flow of its pages, for `leaveFlow`. */
  readonly flow: string;
  isOver?: true;
}

let begun = 0;
export const beginCheck = (useCase: UseCase, final: FinalPage): Check => ({
  useCase,
  final,
  flow: `stepUp${++begun}`,
});

/** The next code that the backend asks the user for. */
export interface Step {
  check: Check;
  /** The backend's name for the check. */
  id: string;
  /** Texts for the page, and after the last step the result of the check. */
  meta: Readonly<AnyRecord>;
}

/** How the user proves who they are. */
export type Channel = 'PIN' | 'EMAIL' | 'MOBILE';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    stepUp: Step;
  }
}
