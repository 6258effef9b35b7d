import { slice } from './slice';

/** A named theme for parts of pages. The theme of the app is `settings.theme`. */
const initialState = {
  theme: 'default',
  /** Null follows the device. */
  darkMode: null as boolean | null,
};
type Theme = typeof initialState;

const { reducer, on } = slice('theme', initialState);

export { reducer as theme };

export const changeTheme = on('changeTheme', (_, change: Partial<Theme>) => change);
export const setDefaultTheme = on('setDefaultTheme', ({ theme }, change: Partial<Theme>) =>
  theme ? {} : change,
);
