import { useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { setTheme } from '@/data/store/settings';
import { type RootState, store } from '@/data/store/store';
import { useAppSelector } from '@/data/store/useAppSelector';
import type { ThemeName } from '@/design-system/frame/widget';

/** The theme that the user has chosen, else that of the device, else the dark one. */
export function decideTheme({ theme, themeAction }: RootState['settings'], system: unknown): ThemeName {
  if (themeAction === 'explicit') return theme;
  return system === 'light' ? 'light' : 'dark';
}

/** Follows the device and the user's choice at any time, also in the store, where layouts and events read it. */
export function useAppTheme(): ThemeName {
  const settings = useAppSelector((state) => state.settings);
  const theme = decideTheme(settings, useColorScheme());
  const isStored = settings.theme === theme;
  useEffect(() => {
    if (!isStored) store.dispatch(setTheme(theme));
  }, [isStored, theme]);
  return theme;
}
