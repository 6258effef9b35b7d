import { record } from './recorded';

/** Where an install came from, as the service reports it. */
export interface Attribution {
  adid: string;
  readonly [field: string]: string | number;
}

/** Install attribution. Until an SDK stands behind it, no attribution is ever reported. */
export const attribution = {
  start: (appToken: string, environment: 'production' | 'sandbox', _changed: (found: Attribution) => void) =>
    record('attribution', 'start', appToken, environment),
  current: async (): Promise<Attribution | undefined> => undefined,
  setPushToken: (_token: string) => record('attribution', 'setPushToken'),
};
