import { pageAddress } from '@/core/platform/reload';
import { Storage } from '@/core/storage/storage';

// While nobody knows what has come of an order, its page must not offer it again as if nothing had happened. A browser
// that loads the page anew has only its address.

const KEPT = 'sentOrder';

export function rememberOrder() {
  const address = pageAddress();
  if (address) Storage.setItem(KEPT, address);
}

export const forgetOrder = () => Storage.removeItem(KEPT);

/** The page on which the user is has sent its order before. */
export function wasSent(): boolean {
  const address = Storage.getItem(KEPT);
  return address !== undefined && address === pageAddress();
}
