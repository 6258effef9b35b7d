/** Browsers have none. */
export const googleSdk = undefined;
