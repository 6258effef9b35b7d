import { createContext } from 'react';

/**
 * Whether the page around scrolls. What lies in it is then as high as its content; elsewhere it fills its place, and
 * scrolls by itself.
 */
export const ScrolledContext = createContext(false);
