import type { AdjustAttribution } from 'react-native-adjust';
import { lateSdk } from './lateSdk';
import { record } from './recorded';

/** Where an install came from, as the service reports it. */
export interface Attribution {
  adid: string;
  readonly [field: string]: string | number;
}

const inSdk = lateSdk(() => import('react-native-adjust'));

/** The service tells the id of the install by itself. */
const withId = (found: AdjustAttribution) =>
  new Promise<Attribution>((joined) =>
    inSdk(({ Adjust }) => Adjust.getAdid((adid) => joined({ ...found, adid: adid ?? '' }))),
  );

/** Install attribution. */
export const attribution = {
  start(
    appToken: string,
    environment: 'production' | 'sandbox',
    changed: (found: Attribution) => void,
  ): void {
    record('attribution', 'start', appToken, environment);
    inSdk(({ Adjust, AdjustConfig }) => {
      const config = new AdjustConfig(appToken, environment);
      config.setAttributionCallback((found) => void withId(found).then(changed));
      Adjust.initSdk(config);
    });
  },
  /** Waits until the service knows. */
  current: (): Promise<Attribution | undefined> =>
    new Promise((known) =>
      inSdk(({ Adjust }) => Adjust.getAttribution((found) => known(found ? withId(found) : undefined))),
    ),
  setPushToken(token: string): void {
    record('attribution', 'setPushToken');
    inSdk(({ Adjust }) => Adjust.setPushToken(token));
  },
};
