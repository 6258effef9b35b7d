import { storeUrl } from 'expo-store-review';
import { openOutside } from './browser';

/** The address of the app's page in its store; null in a browser. */
export { storeUrl };

/** Opens the app's page in its store, which offers the newest version. False in a browser, which always has it. */
export const openStorePage = (): Promise<boolean> => openOutside(storeUrl());
