import { type ReactNode, useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { Spoken } from '@/design-system/basics/Spoken';
import { makeWay } from '@/design-system/sheets/toasts';

interface FieldAlertProps extends Pick<ViewProps, 'style'> {
  /** What is wrong in the field, if anything. */
  error?: string;
  /** How it looks. */
  children: ReactNode;
}

/** The place of a field's error message, which the user has to read at once: a toast may lie over it. */
export function FieldAlert({ error, ...view }: FieldAlertProps) {
  useEffect(() => {
    if (error) makeWay();
  }, [error]);
  return <Spoken words={error} isAlert={!!error} {...view} />;
}
