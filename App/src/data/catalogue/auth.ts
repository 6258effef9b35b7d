import { crypto, funds, layout, superApp } from './operation';

export const BIOMETRIC_PERMISSION_LAYOUT = layout('getBiometricPermissionLayout');
export const GET_STARTED_LAYOUT = layout('onBoardingScreenService');
export const LOGIN_PIN_LAYOUT = superApp.layout('getLoginPinLayout', { params: 'JSON' });
export const OTP_LAYOUT = superApp.layout('getOTPLayout');

export const GET_MF_SECURE_ACTION_TEXT_DATA = funds.query('getMFSecureActionTextData', { params: 'JSON!' });
export const GET_XP_SERVICES = crypto.query('GetXPServices');
