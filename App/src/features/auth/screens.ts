export { RegisterActivityPin } from './newPin/RegisterActivityPin';
export { RegisterActivityVerifyPin } from './newPin/RegisterActivityVerifyPin';
export { ResetActivityPin } from './newPin/ResetActivityPin';
export { ResetActivityVerifyPin } from './newPin/ResetActivityVerifyPin';
export { BioPinComponent } from './unlock/BioPinComponent';
