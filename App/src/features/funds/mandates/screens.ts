export { AutopayResult } from './AutopayResult';
export { ConfirmAutopay } from './ConfirmAutopay';
export { CountdownSetup } from './CountdownSetup';
export { DirectSetup } from './DirectSetup';
export { ProfileMandates } from './ProfileMandates';
