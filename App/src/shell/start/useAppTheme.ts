import { useEffect } from 'react';
import { Appearance, Platform, useColorScheme } from 'react-native';
import { put } from '@/data/store/put';
import type { RootState } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import type { ThemeName } from '@/design-system/frame/widget';

/** The theme that the user has chosen, else that of the device, else the dark one. */
export function decideTheme({ theme, themeAction }: RootState['settings'], system: unknown): ThemeName {
  if (themeAction === 'explicit') return theme;
  return system === 'light' ? 'light' : 'dark';
}

/** Follows the device and the user's choice at any time, also in the store, where layouts and events read it. */
export function useAppTheme(): ThemeName {
  const system = useColorScheme();
  const { theme, isStored, wanted } = useStore(({ settings }) => {
    const theme = decideTheme(settings, system);
    const wanted = settings.themeAction === 'explicit' ? theme : 'unspecified';
    return { theme, isStored: settings.theme === theme, wanted } as const;
  });
  useEffect(() => {
    // the system draws its own parts in this theme, too, and reports it as the device's until "unspecified" frees it
    if (Platform.OS !== 'web') Appearance.setColorScheme(wanted);
  }, [wanted]);
  useEffect(() => {
    if (!isStored) put('settings', { theme });
  }, [isStored, theme]);
  return theme;
}
