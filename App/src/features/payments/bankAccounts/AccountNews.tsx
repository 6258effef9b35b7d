import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import type { AccountRecord } from './account';

const colours = { COMPLETED: 'blue01', FAILED: 'error', PENDING: 'pending', PROCESSING: 'pending' } as const;

interface AccountNewsProps {
  account: AccountRecord | undefined;
  /** The usual message. When the account was refused, the backend's reason takes its place. */
  words: string | undefined;
}

/** A message about the verification of a bank account, in the colour of its status. */
export function AccountNews({ account, words }: AccountNewsProps) {
  if (!words) return null;
  const { verification_status = 'COMPLETED', additional_data } = account ?? {};
  return (
    <Card
      // the card has the same colours in both themes, so its text must have the same colour, too
      theme="light"
      color={own(colours, verification_status)}
      radius="md"
      p="sm"
      mb="lg"
    >
      <Text variant="label1" weight={800}>
        {additional_data?.addition_failure_reason?.description || words}
      </Text>
    </Card>
  );
}
