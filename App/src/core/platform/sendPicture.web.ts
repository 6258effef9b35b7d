/** A browser cannot hand a picture to another app. */
export const sendPicture = async () => false;
