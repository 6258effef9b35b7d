import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Account pages',
  about: 'Settings with a switch, and what there is to know about each asset class.',
  nodes: [
    node('darkModeCard', { title: 'Dark theme', icon: 'moon_white', isHaveSwitch: true }),
    node('bioMetricCard', {
      title: 'Biometric unlock',
      subTitle: 'Login with your fingerprint',
      icon: 'fingerprint_white',
      isHaveSwitch: true,
    }),
    node('enableAlertsCard', {
      title: 'Watchlist alerts',
      icon: 'notification_white',
      isHaveSwitch: true,
      is_enabled: true,
    }),
    named(
      'Asset classes',
      screen(
        420,
        node('tab', {
          tabs: [
            { asset: 'CRYPTO', label: 'Crypto', tenant: 'CRYPTO' },
            { asset: 'MF', label: 'Funds', tenant: 'MUTUAL_FUNDS' },
          ],
        }),
      ),
    ),
    named('A single one', screen(360, node('tab', { tabs: [{ asset: 'CRYPTO' }] }))),
  ],
};
