import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import type { ScreenProps } from '@/core/navigation/routes';
import { hapticFeedback } from '@/core/platform/haptics';
import { isRecord, readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { WITHDRAW_CRYPTO } from '@/data/catalogue/trading';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { store } from '@/data/store/store';
import { Button } from '@/design-system/basics/Button';
import { Facts } from '@/design-system/basics/Facts';
import { Text } from '@/design-system/basics/Text';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { ordering } from '@/sdui/kit/gated';
import { tellFailure, unconfirmed } from '@/sdui/kit/tellFailure';
import { leaveSending, showTransfers, transfersOf, useSendingFlow } from './flow';
import { SendHeader } from './SendHeader';
import { useWorth } from './useWorth';

/** What the user wants to send, where, and why. */
export interface Withdrawal {
  currency: string;
  amount: number;
  expectedWithdrawalFee: string;
  userCryptoWithdrawalAddressUuid: string;
  purposeOfWithdrawal: string;
  address?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    SEND_CRYPTO_PREVIEW: { payload: Withdrawal };
  }
}

const words = {
  refused: 'Opps! something went wrong, please try again later.',
  unconfirmed: unconfirmed('your orders'),
  done: '',
};

/**
 * The id that the backend gave each transfer. A user who comes back from the check, or by the browser, continues the
 * same transfer.
 */
const announced = new WeakMap<Withdrawal, string>();
/** Transfers whose check is over. Their coins must not be sent a second time. */
const sent = new WeakSet<Withdrawal>();

/** Announces the transfer to the backend, and answers with its id. No coins move before the check. */
async function announce({ address, ...transfer }: Withdrawal): Promise<string> {
  const { userBankAccountUUID = '' } = store.getState().user.bankAccount;
  const expectedWithdrawalFee = parseAmount(transfer.expectedWithdrawalFee) ?? 0;
  const answer = await send(
    WITHDRAW_CRYPTO,
    { ...transfer, expectedWithdrawalFee, userBankAccountUUID },
    { tellsSuccess: true },
  );
  logService({
    name: 'Withdraw Crypto Secure Auth Initiated',
    allProperties: { currency: transfer.currency },
  });
  return String(readPath(answer, 'data.withdrawal_id') ?? '');
}

function Preview({ transfer }: { transfer: Withdrawal }) {
  const { currency, expectedWithdrawalFee, address = '', purposeOfWithdrawal } = transfer;
  const coin = currency.toUpperCase();
  const amount = groupIndian(transfer.amount);
  const worth = useWorth(currency, transfer.amount);
  /** It is on its way, or may be. */
  const [isSent, setSent] = useState(() => sent.has(transfer));
  const [progress, setProgress] = useState(0);

  const confirm = ordering(async (screen) => {
    // the answer to the last code may have come after a browser had brought this page back
    if (sent.has(transfer)) return setSent(true);
    hapticFeedback('soft');
    setProgress(90);
    try {
      const withdrawal_uuid = announced.get(transfer) || (await announce(transfer));
      announced.set(transfer, withdrawal_uuid);
      if (!screen.isInFront())
        return showNotificationToast('error', 'You left the page, and nothing was sent');
      setProgress(100);
      await initSecureAction(
        'WITHDRAWAL',
        { withdrawal_uuid },
        {
          onEnd: () => {
            sent.add(transfer);
            setSent(true);
          },
          place: transfersOf(currency),
          route: 'CRYPTO_WITHDRAW_PREVIEW',
          params: {
            title: 'Withdrawal Initiated',
            message: `Your ${amount} ${coin} withdrawal request has been successfully initiated.`,
            currency,
          },
        },
      );
    } catch (error) {
      hapticFeedback('soft');
      const isUnknown = error instanceof Unconfirmed;
      setSent(isUnknown);
      // a late answer is not reported: without the check nothing is sent
      tellFailure(isUnknown ? new Unconfirmed(error.cause) : error, words);
      throw error;
    } finally {
      setProgress(0);
    }
    return undefined;
  });
  return (
    <FormScreen
      header={<SendHeader currency={currency} />}
      footer={
        isSent ? (
          <Button title="Go to Orders" isButtonFluid onClick={() => showTransfers(currency)} />
        ) : (
          <Button
            title={`Send ${currency}`}
            isButtonFluid
            icon="right_arrow_black"
            iconPosition="right"
            isHaveProgressBar
            progressBarPercentage={progress}
            progressDuration={progress === 100 ? 100 : 2000}
            onClick={() => confirm()}
          />
        )
      }
    >
      <View style={{ gap: 24, paddingVertical: 24 }}>
        <View style={{ alignItems: 'center', gap: 4 }}>
          <Text variant="label1" weight={700} color="grey01_black04">
            {`${coin} to send`}
          </Text>
          <Text variant="header2" weight={800} textAlign="center">
            {amount}
          </Text>
        </View>
        <Facts
          facts={[
            ...worth,
            { label: 'Network Fees', value: `${groupIndian(expectedWithdrawalFee) || '--'} ${coin}` },
            { label: 'Sending to', value: address },
            { label: 'Purpose of Withdrawal', value: purposeOfWithdrawal },
          ]}
        />
      </View>
    </FormScreen>
  );
}

/** The transfer as it will be carried out, once the user has proved who they are. */
export function SendPreview({ route }: ScreenProps<'SEND_CRYPTO_PREVIEW'>) {
  useSendingFlow();
  const payload = route.params?.payload;
  const transfer = isRecord(payload) && typeof payload.currency === 'string' ? payload : undefined;
  const isMissing = !transfer;
  useEffect(() => {
    if (isMissing) leaveSending();
  }, [isMissing]);
  return transfer && <Preview transfer={transfer} />;
}
