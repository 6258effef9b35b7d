import { secrets } from '@/core/platform/secrets';

/** The refresh token, the access token of the last unlock, and what stands for the PIN in a biometric unlock. */
const NAMES = ['Refresh', 'prevAt', 'bioToken'] as const;
export type Credential = (typeof NAMES)[number];

/** The one credential that the device gives out only after it has recognised the user's finger or face. */
const GUARDED: Credential = 'bioToken';

/** A call fails when the device refuses it: an entry that cannot be read now is not an entry that is gone. */
export const credentials = {
  read: (name: Credential) => secrets.read(name),
  write: (name: Credential, secret: string) => secrets.write(name, secret, name === GUARDED),
  remove: (name: Credential) => secrets.remove(name),
  /** For sign-out. When one entry cannot be removed, the others still are. */
  clear: async () => {
    await Promise.all(NAMES.map((name) => secrets.remove(name)));
  },
};
