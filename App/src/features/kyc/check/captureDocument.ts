import type { Action } from '@/core/layout';
import { leaveWebPage } from '@/core/navigation/leaveWebPage';
import { navigate, navigatePop, rootState } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { askForCheck } from '@/core/platform/camera';
import { endWatcher } from '@/core/platform/endWatcher';
import { documentCapture, NoCapture } from '@/core/platform/vendors/documentCapture';
import { attempt } from '@/core/telemetry/attempt';
import { isSuccess } from '@/data/rest/envelope';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { kycRequest } from '@/features/shared/identity/requests';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { type ThisScreen, thisScreen } from '@/sdui/kit/thisScreen';
import { fileDocument } from './fileDocument';

interface CaptureParams {
  /** "PAN" or "IDENTITY". */
  checkType?: string;
  /** Which document the SDK captures. */
  docType?: string;
  /** Where a page outside leads once the picture is taken. */
  redirect_uri?: string;
  /** Where it leads if the user gives up. */
  exit_url?: string;
}

/** True while the picture is being prepared: the button of the layout shows it. */
const BUSY = 'state_is_crypto_kyc_pan_verification_info_button_loading';

/** Goes back to the list of steps, from which the user has chosen the document. */
const backToSteps = () =>
  navigate(rootState()?.routes.some(({ name }) => name === 'KYC_MAIN') ? 'KYC_MAIN' : 'KYC');

function openCapturePage(link: string, params: CaptureParams) {
  const { checkType = '', redirect_uri = '', exit_url = '' } = params;
  let page: ThisScreen | undefined;
  const leave = () => page?.isInFront() && leaveWebPage(navigatePop, backToSteps);
  let isOver = false;
  const ends = [
    { address: redirect_uri, isTaken: true },
    { address: exit_url, isTaken: false },
  ]
    // one address may begin with the other: then the longer one is meant
    .sort((one, other) => other.address.length - one.address.length)
    .map(({ address, isTaken }) =>
      endWatcher(address, () => {
        if (isOver) return undefined;
        isOver = true;
        leave();
        return isTaken && fileDocument(checkType, 'N/A');
      }),
    );
  navigate('GENERIC_WEBVIEW', {
    webURL: `${link}&redirect_uri=${redirect_uri}&exit_url=${exit_url}`,
    noHeader: true,
    isIDFy: true,
    disablePointerEvents: false,
    ...ticket('webPage', {
      onNavigate: ({ url }) => {
        for (const watch of ends) watch(url);
      },
    }),
  });
  page = thisScreen();
}

async function captureBySdk(sdkToken: string, { checkType = '', docType }: CaptureParams) {
  backToSteps();
  const captureDocument = { docType, countryCode: 'IND' };
  const face = checkType === 'IDENTITY' && { captureFace: { type: 'PHOTO' } as const };
  try {
    const taken = await documentCapture({ sdkToken, flowSteps: { captureDocument, ...face } });
    await fileDocument(checkType, JSON.stringify(taken));
  } catch (error) {
    // a user who has given up need not be told
    if (error instanceof NoCapture) tellEnd('error', 'Pictures cannot be taken on this device');
    put('kyc', { kycStepDone: true });
  }
}

/** Lets the user photograph a document: on a page outside where the backend names one, else by the vendor's SDK. */
export const triggerOnfido: Action<CaptureParams> = async ({ params }) => {
  const screen = thisScreen();
  setEntries({ [BUSY]: true });
  const answer = await kycRequest('POST', 'generate_sdk_token', { check_type: params.checkType });
  setEntries({ [BUSY]: false });
  if (!isSuccess(answer)) return tellEnd('error', `An error occurred ${answer.msg ?? ''}`.trim());
  const { capture_link, token } = answer.data ?? {};
  if (capture_link) await attempt(askForCheck);
  if (!screen.isInFront()) return undefined;
  put('kyc', { kycStepDone: false });
  return capture_link ? openCapturePage(capture_link, params) : captureBySdk(token, params);
};
