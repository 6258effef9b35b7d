import { pageAddress } from '@/core/platform/reload';
import { Storage } from '@/core/storage/storage';

// While the result of an order is unknown, its page must not offer it again. After a reload only the address tells
// which order that was.

const KEPT = 'sentOrder';

export function rememberOrder() {
  const address = pageAddress();
  if (address) Storage.setItem(KEPT, address);
}

export const forgetOrder = () => Storage.removeItem(KEPT);

/** Whether the current page has sent its order before, and got no clear answer. */
export function wasSent(): boolean {
  const address = Storage.getItem(KEPT);
  return address !== undefined && address === pageAddress();
}
