/** A browser always has the newest version. */
export const findUpdate = async () => undefined;
