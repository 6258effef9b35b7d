import { inOrder } from '@/design-system/frame/inOrder';
import { TableContainer } from './TableContainer';
import { TableRow } from './TableRow';
import { Text } from './Text';

export interface Fact {
  label: string;
  value: string;
}

interface FactsProps {
  /** Labels may repeat. */
  facts: readonly Fact[];
  /** Without a surface of its own, for a sheet that has ruled off a place for it. */
  isPlain?: boolean;
}

/** What there is to know, line by line. */
export const Facts = ({ facts, isPlain }: FactsProps) => (
  <TableContainer backgroundColor={isPlain ? undefined : 'black01'}>
    {inOrder(facts, ({ label, value }) => (
      <TableRow
        hasBorder={false}
        pt={isPlain ? '0b' : '2b'}
        pb={isPlain ? '3b' : '2b'}
        alignItems="flex-start"
      >
        <Text variant="label1" color="grey01_black04">
          {label}
        </Text>
        <Text variant="label1" weight={700} textAlign="right">
          {value}
        </Text>
      </TableRow>
    ))}
  </TableContainer>
);
