import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { singleFlight } from '@/core/async';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useKeyboardTop } from '@/core/platform/keyboard';
import { useAnswer } from '@/core/react/useAnswer';
import { useUnchanged } from '@/core/react/useUnchanged';
import { isRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { GET_BANK_DATA_FROM_IFSC, GET_FD_BANK_DETAILS_LAYOUT } from '@/data/catalogue/fixedDeposits';
import { ask } from '@/data/graphql/ask';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Text } from '@/design-system/basics/Text';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { currentOrder } from '@/features/fixedDeposits/booking/order';
import { log } from '@/features/fixedDeposits/log';
import { BankCheckSheet } from '@/features/shared/bank/BankCheckSheet';
import { BankFields } from '@/features/shared/bank/BankFields';
import { useBankEntry } from '@/features/shared/bank/useBankEntry';
import { validateIfscCode } from '@/sdui/fields/validators';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { useServerPage } from '@/sdui/page/useServerPage';
import { useDepositBank } from './useDepositBank';

interface BankParams {
  account_number?: string;
  ifsc_code?: string;
  account_type?: string;
  /** Whether the nominee comes next, and not the payment. */
  isKycFlow?: boolean;
}
declare module '@/core/navigation/routes' {
  interface Routes {
    FD_BANK_VERIFICATION: BankParams;
  }
}

const complaints = {
  accountNumber: 'Invalid account number',
  confirmAccountNumber: 'Invalid confirm account number',
  ifscCode: 'Invalid IFSC code',
  accountType: 'Invalid account type',
};
const SAVINGS = 'SAVINGS';
const NOT_SUPPORTED = 'This bank is not supported, please select another bank account';
const NOT_KNOWN = 'We could not look up this code. Please try again';

/**
 * The known bank account. All its fields come from one source, so that a number never gets the bank code of another
 * account.
 */
function knownAccount({ account_number: accountNumber, ifsc_code, account_type }: BankParams) {
  if (accountNumber) return { accountNumber, ifscCode: ifsc_code, accountType: account_type || SAVINGS };
  const { account_no, ifsc_code: ifscCode, account_type: accountType } = currentOrder().account_details;
  return { accountNumber: account_no, ifscCode, accountType: accountType || SAVINGS };
}

/** The bank to which a code belongs; an empty text where the issuer does not work with it. */
const findBank = (ifscCode: string) =>
  singleFlight(['bank', ifscCode], async () =>
    String(readPath(await ask(GET_BANK_DATA_FROM_IFSC, { ifscCode }), 'bank_name') ?? ''),
  );

/** Asks for the bank account from which a deposit is paid, and to which it returns. */
export function BankPage({ route: { params = {} } }: ScreenProps<'FD_BANK_VERIFICATION'>) {
  const isRoutedFromProfile = useStore((_, entry) => entry('isRoutedFromProfile') === true);
  const page = useServerPage({ document: GET_FD_BANK_DETAILS_LAYOUT, variables: { isRoutedFromProfile } });
  const { detailsTitle, detailsSubtitle, pennyDropData } = page.answer;

  const [known] = useState(() => knownAccount(params));
  const form = useBankEntry(known, complaints);
  const { ifscCode } = form.entry;
  const bank = useAnswer(validateIfscCode(ifscCode) ? ifscCode : '', () => findBank(ifscCode), {
    repeats: true,
  });
  const isSupported = !bank.isCurrent || !!bank.value;
  const flaw = bank.hasFailed ? NOT_KNOWN : isSupported ? undefined : NOT_SUPPORTED;
  const { sheet, check, close } = useDepositBank(
    isRecord(pennyDropData) ? pennyDropData : {},
    params.isKycFlow === true,
  );
  const isUnchanged = useUnchanged(form.entry);
  const submit = async () => {
    if (!form.check()) return;
    const screen = thisScreen();
    Keyboard.dismiss();
    if (bank.hasFailed) void bank.retry();
    // the bank's name may still be loading if the user submits right after typing the code
    const bankName = await attempt(() => findBank(ifscCode));
    if (!bankName || !screen.isInFront() || !isUnchanged()) return;
    log('Submit Bank Details Clicked', { category: 'FD' });
    await check(form.entry, bankName);
  };
  const isTyping = useKeyboardTop() !== Number.POSITIVE_INFINITY;
  return (
    <>
      <FormScreen
        header={
          page.layout ? <LayoutNodes nodes={page.layout.nodes} /> : <PageHeader onBack={() => goBack()} />
        }
        footer={
          <View style={{ gap: 12 }}>
            {!!detailsTitle && !isTyping && (
              <Card borderColor="black02" radius="md" p="sm" gap={4}>
                <IconWithText
                  icon="lock_neon"
                  iconSize="xs"
                  iconPosition="left"
                  spacingBetween="xs"
                  text={String(detailsTitle)}
                  textVariant="label1"
                  textWeight={700}
                />
                <Text variant="label1" color="grey01_black04">
                  {String(detailsSubtitle ?? '')}
                </Text>
              </Card>
            )}
            <Button
              title="Submit"
              isButtonFluid
              disabled={!form.isComplete || !isSupported}
              onClick={submit}
            />
          </View>
        }
      >
        <View style={{ paddingVertical: 12 }}>
          <BankFields bank={flaw ? { ...form, flaws: { ...form.flaws, ifscCode: flaw } } : form} />
        </View>
      </FormScreen>
      <BankCheckSheet sheet={sheet} onClose={close} />
    </>
  );
}
