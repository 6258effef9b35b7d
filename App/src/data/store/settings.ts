import { slice } from './slice';

const initialState = {
  theme: 'dark' as 'dark' | 'light',
  /** "explicit" once the user has chosen; until then the theme follows the device. */
  themeAction: 'default' as 'default' | 'explicit',
  /** The complaints notice for mutual funds may still be shown on its day of the month. */
  mfComplaintsBottomSheet: true,
};

const { reducer, set } = slice('settings', initialState);

export { reducer as settings };

export const setTheme = set('setTheme', 'theme');
export const setThemeAction = set('setThemeAction', 'themeAction');
export const setMFComplaintsBottomSheet = set('setMFComplaintsBottomSheet', 'mfComplaintsBottomSheet');
