import { calculatedENV } from '@/core/config/settings';
import type { AnyRecord } from '@/core/records';
import { own } from '@/core/records';

type Place = {
  page: string;
  params?: AnyRecord;
};

/** What the accounts of an asset class say to the service outside, and where its pages lead. */
export interface TaskConfig {
  redirect_url: string;
  logo_url: string;
  /** Where whoever gives up is led. */
  redirect_route: Place;
  /** Where a task ends that has failed. */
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

/** For an asset class that nobody has set up. */
const common = (): TaskConfig => ({
  redirect_url: calculatedENV('DIGIO_REDIRECT_URL'),
  logo_url: calculatedENV('DIGIO_LOGO_URL'),
  redirect_route: { page: 'HOME' },
  error_route: { page: 'HOME' },
});

/** The page outside and the screen around it go by the same record: each must know where the other one ends. */
export const configOf = (asset = '', given?: Partial<TaskConfig>): TaskConfig => ({
  ...common(),
  ...(given ?? own(configs(), asset)),
});
