export { SecureActionEmail } from './SecureActionEmail';
export { SecureActionMobile } from './SecureActionMobile';
export { SecureActionPin } from './SecureActionPin';
