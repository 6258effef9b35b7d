const isWellFormed = (address: string) => {
  try {
    return Boolean(new URL(address));
  } catch {
    return false;
  }
};

/** An address that a browser shows: no script, no file, no app. */
export const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\/[^\s/\\?#]/i.test(address) && isWellFormed(address);

/** An address that another app takes over: a call, a message, a UPI payment. */
export const isAppAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^(tel|sms|mailto|whatsapp|upi|gpay|paytmmp|phonepe):/i.test(address);

/**
 * Banks name an Android app by "intent://pay?am=10#Intent;scheme=upi;package=…;end". This is the address in it, which
 * every phone understands: "upi://pay?am=10". Any other stays as it is.
 */
export const withoutIntent = (address: unknown): unknown =>
  typeof address === 'string'
    ? address.replace(/^intent:([^#]*)#Intent;(?:.*;)?scheme=([\w+.-]+);.*$/i, '$2:$1')
    : address;

/** A file name that stays in its folder, whatever name or path the server sends. */
export function safeFileName(name: string): string {
  const last = name.split(/[/\\]/).at(-1) ?? '';
  return last.replace(/[^\w .()-]/g, '_').replace(/^[. ]+/, '') || 'download';
}
