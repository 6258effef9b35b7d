import type { ReactNode } from 'react';

export interface ScreenFrameProps {
  /** What a screen reader calls the screen. */
  title?: string;
  children: ReactNode;
}

/** Around each screen, for browsers. Phones lead a screen reader to a new screen by themselves. */
export const ScreenFrame = ({ children }: ScreenFrameProps) => children;
