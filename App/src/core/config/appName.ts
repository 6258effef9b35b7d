import { expo } from '../../../../app.json';

/** The name of the app and of the company, for all that the user reads. */
export const APP_NAME = expo.name;
