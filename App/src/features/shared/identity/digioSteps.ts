const steps = [
  { address: 'ekyc', screenName: 'Digio Landing/Selfie Screen', updatedScreenRef: 'digioLandingOrSelfie' },
  {
    address: 'oauth_partner/register',
    screenName: 'Enter Aadhaar Number Screen',
    updatedScreenRef: 'digioAadhaarNumber',
  },
  { address: 'oauth_partner/send_otp', screenName: 'Digio OTP Screen', updatedScreenRef: 'digioOTP' },
  { address: 'oauth_partner/verify_otp', screenName: 'DigiLocker PIN Screen', updatedScreenRef: 'digioPIN' },
  { address: 'oauth2/1/consent', screenName: 'DigiLocker Consent Screen', updatedScreenRef: 'digioConsent' },
  { address: 'status=success', screenName: 'Digio Success Screen', updatedScreenRef: 'digioSuccess' },
];

/**
 * The step of an identity check that a web page has reached, for analytics. Pages report the same address several
 * times, so a step that was already reported gives empty texts.
 */
export function getScreenNameFromUrl(url = '', lastStep = '') {
  const step = steps.find(
    ({ address, updatedScreenRef }) => url.includes(address) && updatedScreenRef !== lastStep,
  );
  const { screenName, updatedScreenRef } = step ?? { screenName: '', updatedScreenRef: '' };
  return { screenName, updatedScreenRef };
}
