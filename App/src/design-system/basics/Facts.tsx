import type { ReactElement } from 'react';
import { inOrder } from '@/design-system/frame/inOrder';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { TableContainer } from './TableContainer';
import { TableRow } from './TableRow';
import { Text } from './Text';

export interface Fact {
  label: string;
  value: string;
}

interface ShownFact {
  label: string;
  /** A text, or an element where the fact can be pressed or changes by itself. */
  value: string | ReactElement;
  color?: TextColour;
}

interface FactsProps {
  /** Labels may repeat. */
  facts: readonly ShownFact[];
  /** Draws no surface, for a sheet that already frames the facts. */
  isPlain?: boolean;
}

/** A value has the room that its label leaves free. */
const cells = [
  { width: 'auto', maxWidth: '50%', flexShrink: 0 },
  { width: 'auto', flexShrink: 1 },
] as const;

/** A list of facts: each line has a label and its value. */
export const Facts = ({ facts, isPlain }: FactsProps) => (
  <TableContainer backgroundColor={isPlain ? undefined : 'black01'}>
    {inOrder(facts, ({ label, value, color }) => (
      <TableRow
        hasBorder={false}
        pt={isPlain ? '0b' : '2b'}
        pb={isPlain ? '3b' : '2b'}
        alignItems="flex-start"
        cellProps={cells}
      >
        <Text variant="label1" color="grey01_black04">
          {label}
        </Text>
        {typeof value === 'string' ? (
          <Text variant="label1" weight={700} textAlign="right" color={color}>
            {value}
          </Text>
        ) : (
          value
        )}
      </TableRow>
    ))}
  </TableContainer>
);
