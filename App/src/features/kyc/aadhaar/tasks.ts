import { calculatedENV } from '@/core/config/settings';
import type { AnyRecord } from '@/core/records';
import { own } from '@/core/records';

type Place = {
  page: string;
  params?: AnyRecord;
};

/** The settings of an asset class for the pages of the identity service, and where these lead. */
export interface TaskConfig {
  redirect_url: string;
  logo_url: string;
  /** Where the user is led when the task is over, or when they give up. */
  redirect_route: Place;
  /** Where the user is led when the task has failed. */
  error_route: Place;
  /** The title of each task, by its name. */
  readonly [task: string]: unknown;
}

const configs = (): Readonly<Record<string, TaskConfig>> => ({
  INDIAN_STOCKS: {
    redirect_url: `${calculatedENV('ASSET_URL')}/assets/ov_stocks_white.jpg`,
    logo_url: `${calculatedENV('ASSET_URL')}/assets/ov_stocks_logo.png`,
    trigger_digio_express_sdk: { pageTitle: 'Verify Aadhaar' },
    selfie_kyc_sdk: { pageTitle: 'Selfie Verification' },
    esign_kyc_sdk: { pageTitle: 'Complete eSign' },
    redirect_route: { page: 'ASSETHOME', params: { asset: 'IE' } },
    error_route: {
      page: 'DYNAMIC',
      params: { taskName: 'something_went_wrong', page: 'IE_KYC', skipWorkflowTask: true },
    },
  },
});

/** For asset classes without settings of their own. */
const common = (): TaskConfig => ({
  redirect_url: calculatedENV('DIGIO_REDIRECT_URL'),
  logo_url: calculatedENV('DIGIO_LOGO_URL'),
  redirect_route: { page: 'HOME' },
  error_route: { page: 'HOME' },
});

/**
 * The settings for the tasks of an asset class: those given, or else the app's own. What they lack comes from the
 * common ones.
 */
export const configOf = (asset = '', given?: Partial<TaskConfig>): TaskConfig => ({
  ...common(),
  ...(given ?? own(configs(), asset)),
});
