import type { ReactNode } from 'react';
import { ScreenBody, type ScreenBodyProps } from './ScreenBody';

type Look = 'bottomPadding' | 'color' | 'horizontalPadding' | 'isCenter' | 'stickyFooterBackground';

interface FormScreenProps extends Pick<ScreenBodyProps, Look> {
  header?: ReactNode;
  /** Usually the button that continues. */
  footer: ReactNode;
  children: ReactNode;
}

/** A screen on which the user enters or confirms something. Header and footer stay while the rest scrolls. */
export const FormScreen = ({ header, footer, children, ...body }: FormScreenProps) => (
  <ScreenBody
    stickyHeaderIndex={1}
    stickyFooterIndex={1}
    horizontalPadding="sm"
    stickyFooterBackground="black1"
    isKeyboardAware
    {...body}
  >
    {header}
    {children}
    {footer}
  </ScreenBody>
);
