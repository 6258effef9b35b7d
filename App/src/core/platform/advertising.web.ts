/**
 * In a browser, tracking is never granted and the id stays empty.
 */
export const askForTracking = async () => false;
export const advertisingId = () => '';
