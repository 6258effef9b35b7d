/** A browser does not tell. There a screen reader scrolls whatever has an end that is out of sight. */
export const useScreenReader = () => false;
