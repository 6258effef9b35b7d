import { afterEach, expect, test, vi } from 'vitest';
import { indianTime } from './indianTime';

afterEach(() => vi.unstubAllEnvs());

test.each(['Asia/Singapore', 'Asia/Kolkata', 'America/New_York'])(
  'a phone in %s shows the time of India',
  (zone) => {
    vi.stubEnv('TZ', zone);
    expect(new Date(0).getTimezoneOffset()).not.toBe(0);
    expect(indianTime('2024-01-05T20:15:00Z')).toBe('06 Jan 24, 01:45 AM');
    for (const day of ['2027-01-05', '05/01/2027', '5 Jan 2027'])
      expect(indianTime(day, 'DD MMM YY')).toBe('05 Jan 27');
  },
);
