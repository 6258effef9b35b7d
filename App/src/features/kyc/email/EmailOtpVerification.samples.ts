import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Email OTP',
  about: 'Sends the code again that a layout asks for.',
  nodes: [node('emailOtpVerification')],
  state: { state_kyc_email_verification_otp: true },
};
