import { record } from './recorded';

export const surveys = {
  start: (key: string) => record('surveys', 'start', key),
  identify: (user: { userId?: string; email?: string }) => record('surveys', 'identify', user),
  /** For sign-out: forgets who the user was. */
  forget: () => record('surveys', 'forget'),
  /** Shows at once the survey that the event makes due, if any. */
  track: (event: string) => record('surveys', 'track', event),
};
