/** For small texts and icons on cards that are bright in both themes. */
export const onBright = { theme: 'light', color: 'grey01_black04' } as const;
