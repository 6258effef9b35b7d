import { addNetworkStateListener, getIpAddressAsync } from 'expo-network';

let known: Promise<string> | undefined;

/** The device's IPv4 address, or an empty text. Asked once for each network, since every request carries it. */
export function ipAddress(): Promise<string> {
  if (!known) {
    const forget = () => {
      known = undefined;
      change.remove();
    };
    const change = addNetworkStateListener(forget);
    known = getIpAddressAsync().catch(() => {
      forget();
      return '';
    });
  }
  return known;
}
