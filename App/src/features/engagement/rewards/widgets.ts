export { RedeemVoucher as redeemVoucher } from './RedeemVoucher';
