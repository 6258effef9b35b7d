import { createContext, type ReactElement } from 'react';

/** Draws what the user sees in place of a web page that did not load. */
export const FailedPageContext = createContext((_retry: () => void): ReactElement | null => null);
