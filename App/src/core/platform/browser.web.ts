import { isWebAddress } from './addresses';

/** A browser cannot tell whether another app exists, so only web addresses count as opened. */
export async function openOutside(address: unknown): Promise<boolean> {
  // every browser has a way to call and to write, or asks the user for one
  if (typeof address === 'string' && /^(?:mailto|tel):/i.test(address))
    return !!window.open(address, '_self');
  if (!isWebAddress(address)) return false;
  // with "noopener" the browser would not tell whether it blocked the window
  const opened = window.open(address, '_blank');
  if (opened) opened.opener = null;
  return opened !== null;
}

export const openSettings = async () => false;
