/*
 * Wraps the sending pages in forCoin, which gives them a lower-case currency taken from their
 * route; SendPreview is passed on unwrapped, because it reads its coin from the payload.
 */
import { AddNotification as Introduction } from './AddNotification';
import { AddWalletAddress as NewAddress } from './AddWalletAddress';
import { forCoin } from './forCoin';
import { ManageAddress as Addresses } from './ManageAddress';
import { SendCrypto as Form } from './SendCrypto';
import { SendSuccess as Success } from './SendSuccess';

export { SendPreview } from './SendPreview';
export const AddNotification = forCoin(Introduction);
export const AddWalletAddress = forCoin(NewAddress);
export const ManageAddress = forCoin(Addresses);
export const SendCrypto = forCoin(Form);
export const SendSuccess = forCoin(Success);
