/** A random UUID. */
export const newId = (): string => globalThis.expo.uuidv4();
