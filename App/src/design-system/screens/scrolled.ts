import { createContext } from 'react';

/**
 * Whether the page around the component scrolls. If so, the component is as high as its content; otherwise it fills its
 * place and scrolls by itself.
 */
export const ScrolledContext = createContext(false);
