import { useState } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { hapticFeedback } from '@/core/platform/haptics';
import { logRecord } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { ProfileListCard, type ProfileListCardProps } from '@/design-system/cards/ProfileListCard';
import { widget } from '@/design-system/frame/widget';
import { toggleWatchListPNAlert } from './requests';

/** The card sets the switch itself. */
type Row = Omit<ProfileListCardProps, 'isSwitchActive' | 'onSwitchClick'>;

/** Chooses the dark theme or the light one, whatever the device has. */
export const DarkModeCard = widget<Row & { logServiceEvent?: unknown }>(
  'DarkModeCard',
  { fetched: { title: 'text' } },
  ({ logServiceEvent, ...row }) => {
    const isDark = useStore(({ settings }) => settings.theme === 'dark');
    const toggle = () => {
      hapticFeedback('soft');
      logRecord(logServiceEvent, { status: isDark ? 'OFF' : 'ON' });
      put('settings', { theme: isDark ? 'light' : 'dark', themeAction: 'explicit' });
    };
    return <ProfileListCard {...row} isSwitchActive={isDark} onSwitchClick={toggle} />;
  },
);

/**
 * Shows whether a fingerprint or the face unlocks the app. A press leads to the page that changes it, which asks for
 * the PIN.
 */
export const BioMetricCard = widget<Row & { logServiceEvent?: { toggleClick?: unknown } }>(
  'BioMetricCard',
  { fetched: { title: 'text' } },
  ({ logServiceEvent, ...row }) => {
    const isOn = useStore(({ authReducer }) => authReducer.authState.isBioFlagEnabled === 'TRUE');
    const toggle = () => {
      hapticFeedback('soft');
      logRecord(logServiceEvent?.toggleClick, { action: isOn ? 'Disabled' : 'Enabled' });
      navigate('BIO_PERM');
    };
    return <ProfileListCard {...row} isSwitchActive={isOn} onSwitchClick={toggle} />;
  },
);

/** Switches notifications about the coins in the watchlist. */
export const EnableAlertsCard = widget<Row & { is_enabled?: boolean }>(
  'EnableAlertsCard',
  { fetched: { title: 'text' } },
  ({ is_enabled = false, ...row }) => {
    const [given, setGiven] = useState(is_enabled);
    const [isOn, setOn] = useState(is_enabled);
    if (is_enabled !== given) {
      setGiven(is_enabled);
      setOn(is_enabled);
    }
    const toggle = async () => {
      hapticFeedback('soft');
      if (await toggleWatchListPNAlert(isOn)) setOn(!isOn);
    };
    return <ProfileListCard {...row} isSwitchActive={isOn} onSwitchClick={toggle} />;
  },
);
