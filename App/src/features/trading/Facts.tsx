import { TableContainer } from '@/design-system/basics/TableContainer';
import { TableRow } from '@/design-system/basics/TableRow';
import { Text } from '@/design-system/basics/Text';

export interface Fact {
  title: string;
  value: string;
}

/** What there is to know, line by line. */
export const Facts = ({ facts }: { facts: readonly Fact[] }) => (
  <TableContainer backgroundColor="black01">
    {facts.map(({ title, value }) => (
      <TableRow key={title} hasBorder={false} pt="2b" pb="2b" alignItems="flex-start">
        <Text variant="label1" color="grey01_black04">
          {title}
        </Text>
        <Text variant="label1" weight={700} textAlign="right">
          {value}
        </Text>
      </TableRow>
    ))}
  </TableContainer>
);
