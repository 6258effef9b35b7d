import type { ReactNode } from 'react';

/** Groups nodes without drawing anything itself. */
export const Group = ({ children }: { children?: ReactNode }) => children;

/** The page itself reads this node: it tells which component state belongs to it. */
export const Nothing = () => null;
