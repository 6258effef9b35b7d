import { navigate } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { DEPOSIT_MUTATION_V2 } from '@/data/catalogue/payments';
import { send } from '@/data/graphql/send';
import { orTell } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

const words = {
  refused: 'Something went wrong! Please try again.',
  unconfirmed: 'We got no response. You have not paid anything. Please try again',
  done: 'You can send the money now',
};

const announce = (amount: number, generateAccount?: true) =>
  send(
    DEPOSIT_MUTATION_V2,
    { currency: 'inr', amount, gatewayName: 'IDBI', gatewayAccountType: 'BANK_ACCOUNT', generateAccount },
    { tellsSuccess: true },
  );

const isWithoutAccount = (error: unknown) => readPath(error, 'answer.code') === 'NOT_GENERATED';

/**
 * Tells the backend that a bank transfer will come, and opens the page with the account that the user has to send the
 * money to.
 */
export async function payByBank(amount: number) {
  const screen = thisScreen();
  logService({
    name: 'PG BANK ACCOUNT FLOW: initiated',
    allProperties: { currency: 'inr', amount, gatewayName: 'IDBI', gatewayAccountType: 'BANK_ACCOUNT' },
  });
  await orTell(async () => {
    const answer = await announce(amount).catch((error: unknown) => {
      // each user has their own account to pay into, which must be created for the first transfer
      if (isWithoutAccount(error)) return announce(amount, true);
      throw error;
    });
    const additional_data = readPath(answer, 'data.additional_data') as object | undefined;
    if (screen.isInFront()) navigate('BANK_VA', { additional_data });
  }, words);
}
