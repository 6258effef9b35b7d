import type { ReactNode } from 'react';
import { textOf } from '@/core/expressions/values';
import type { AnyRecord } from '@/core/records';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { useStateExpressions } from './useStateExpressions';

// Widgets for pages in code that follow the component state by themselves.

interface Expressed {
  /** An expression over the component state for each property, whose value takes the property's place. */
  attributesFromRedux?: AnyRecord;
}

/** What a text shows: the value of its expression, or the layout's own words while that is empty or 0. */
export function wordsOf(value: unknown, words?: ReactNode): ReactNode {
  return value || (value === 0 && !words) ? textOf(value) : (words ?? '');
}

export type LocalExpressionTextProps = TextProps & Expressed;

export const LocalExpressionText = widget<LocalExpressionTextProps>(
  'LocalExpressionText',
  {},
  ({ attributesFromRedux, children, fail, ...look }) => {
    const found = useStateExpressions(attributesFromRedux) as TextProps & { children?: unknown };
    return (
      <Text
        weight={700}
        {...look}
        color={found.color || look.color || 'black01'}
        variant={found.variant || look.variant || 'label2'}
      >
        {wordsOf(found.children, children)}
      </Text>
    );
  },
);

/** Only an expression gives it a colour. */
export type LocalExpressionCardProps = Omit<CardProps, 'color'> & Expressed;

export const LocalExpressionCard = widget<LocalExpressionCardProps>(
  'LocalExpressionCard',
  {},
  ({ attributesFromRedux, children, fail, ...look }) => {
    const { children: words, ...found } = useStateExpressions(attributesFromRedux);
    return (
      <Card {...look} {...found}>
        {words ? <Text>{wordsOf(words)}</Text> : children}
      </Card>
    );
  },
);

export interface LocalExpressionButtonProps extends ButtonProps, Expressed {
  isHide?: boolean;
}

export const LocalExpressionButton = widget<LocalExpressionButtonProps>(
  'LocalExpressionButton',
  {},
  ({ attributesFromRedux, fail, ...given }) => {
    const found = useStateExpressions(attributesFromRedux);
    const { isHide, ...button }: LocalExpressionButtonProps = { ...given, ...found };
    return isHide ? null : <Button {...button} title={wordsOf(found.title, given.title)} />;
  },
);
