import type { ActionDescriptor } from '@/core/layout';
import type { RouteName } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';

/** What is guarded. The backend decides by it which codes it asks for. */
export type UseCase =
  'BANK_ACCOUNT_ADD' | 'MUTUAL_FUND_TRADE' | 'RESET_PIN' | 'US_STOCKS_WITHDRAWAL' | 'WITHDRAWAL';

/**
 * How the caller goes on once the check has ended: by `callbackAction`, else by `verifySuccessAction`, else on the
 * page `route`. The pages of the check are closed by then. Of what the service carries out by itself, `params.message`
 * tells a user who has turned to another page meanwhile.
 */
export interface FinalPage {
  callbackAction?: () => unknown;
  /** An action of the registry, by name. */
  verifySuccessAction?: { action?: string; params?: ActionDescriptor };
  /** Opened with `params`, and with the id of the check as `secureActionUUID`. */
  route?: RouteName;
  /** For mutual funds also what the texts of the check's pages depend on, such as `consentPage`. */
  params?: Readonly<AnyRecord>;
  asset?: string;
  /** For analytics. */
  page?: string;
  /** Told whether the check could be started. */
  onStateChange?: (state: 'success' | 'error') => void;
  /** Told once the last code was taken, wherever the user is: what the check guards is no longer to be asked for. */
  onEnd?: () => void;
}

/** One check, from its start to its end; all its pages share this record. */
export interface Check {
  readonly useCase: UseCase;
  readonly final: FinalPage;
  /** Its pages, for `leaveFlow`. */
  readonly flow: string;
  isOver?: true;
}

let begun = 0;
export const beginCheck = (useCase: UseCase, final: FinalPage): Check => ({
  useCase,
  final,
  flow: `stepUp${++begun}`,
});

/** What the backend wants next of the user. */
export interface Step {
  check: Check;
  /** The backend's name for the check. */
  id: string;
  /** Texts for the page, and at the end what came of the check. */
  meta: Readonly<AnyRecord>;
}

/** How the user proves who they are. */
export type Channel = 'PIN' | 'EMAIL' | 'MOBILE';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    stepUp: Step;
  }
}
