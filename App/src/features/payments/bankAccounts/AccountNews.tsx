import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import type { AccountRecord } from './account';

const colours = { COMPLETED: 'blue01', FAILED: 'error', PENDING: 'pending', PROCESSING: 'pending' } as const;

interface AccountNewsProps {
  account: AccountRecord | null | undefined;
  /** Said unless the account has a flaw of its own. */
  words: string | undefined;
}

/** How far the check of an account is. */
export function AccountNews({ account, words }: AccountNewsProps) {
  if (!words) return null;
  const { verification_status = 'COMPLETED', additional_data } = account ?? {};
  return (
    <Card
      // its colours are the same in both themes, and so are its words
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
