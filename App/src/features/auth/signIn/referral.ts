import { logService } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';

/** Keeps the friend's code from an invitation link. It is sent along when the new user signs in with the OTP. */
export function keepReferral(url: string, { ref_tag, deep_link_sub1 }: Record<string, string>) {
  const passthrough = ref_tag || deep_link_sub1;
  logService({ name: 'Deeplink Link Properties', allProperties: { url, retrievedParams: passthrough } });
  if (!passthrough || store.getState().authReducer.referralInformation.refInfo.passthrough) return;
  logService({ name: 'Referral Link Received', allProperties: { url, passThroughCode: passthrough } });
  put('authReducer', { referralInformation: { refInfo: { passthrough } } });
}
