export const settings = {
  theme: 'dark' as 'dark' | 'light',
  /** "explicit" once the user has chosen; until then the theme follows the device. */
  themeAction: 'default' as 'default' | 'explicit',
  /** The complaints notice for mutual funds may still be shown on its day of the month. */
  mfComplaintsBottomSheet: true,
};
