/** A named theme for parts of pages. The theme of the app is `settings.theme`. */
export const theme = {
  theme: 'default',
  /** Null follows the device. */
  darkMode: null as boolean | null,
};
