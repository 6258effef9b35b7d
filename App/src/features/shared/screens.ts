export { SecureActionEmail } from './stepUp/SecureActionEmail';
export { SecureActionMobile } from './stepUp/SecureActionMobile';
export { SecureActionPin } from './stepUp/SecureActionPin';
