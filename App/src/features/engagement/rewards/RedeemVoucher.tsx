import { useState } from 'react';
import { View } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { REDEEM_VOUCHER } from '@/data/catalogue/engagement';
import { Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { Button } from '@/design-system/basics/Button';
import { GenericLottie } from '@/design-system/basics/lotties';
import { Message } from '@/design-system/basics/Message';
import { CodeInput } from '@/design-system/fields/CodeInput';
import { FieldError } from '@/design-system/fields/FieldError';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { tellFailure, unconfirmed } from '@/sdui/kit/tellFailure';

const SHORTEST = 4;
const LONGEST = 16;

const words = {
  refused: 'This code could not be redeemed. Please try again',
  unconfirmed: unconfirmed('your portfolio'),
  done: 'Your voucher is redeemed',
};

/** Redeems the code of a voucher, and shows what the user has got for it. */
export const RedeemVoucher = widget('RedeemVoucher', {}, () => {
  const [code, setCode] = useState('');
  const [flaw, setFlaw] = useState<string>();
  const [isLoading, setLoading] = useState(false);
  /** What the user has got; empty where the server has no words for it. */
  const [won, setWon] = useState<string>();

  function type(text: string) {
    setFlaw(undefined);
    if (text.length <= LONGEST) setCode(text.replaceAll(/\s/g, ''));
  }

  async function redeem() {
    if (!code) setFlaw('Please Enter Code.');
    if (code.length < SHORTEST || isLoading) return;
    setLoading(true);
    try {
      const answer = await send(REDEEM_VOUCHER, { code }, { tellsSuccess: true });
      const event = { status: 'Success', voucherCode: code, page: 'Rewards' };
      logRecord(readPath(answer, 'logServiceEvent'), event);
      setCode('');
      const text = readPath(answer, 'data.display_text');
      setWon(typeof text === 'string' ? text : '');
    } catch (error) {
      if (error instanceof Refused) {
        const event = { status: 'Failure', errorMessage: error.message, page: 'Rewards' };
        logRecord(error.answer.logServiceEvent, event);
        setFlaw(error.message || words.refused);
        return;
      }
      tellFailure(error, words);
    } finally {
      setLoading(false);
    }
    // even without an answer the reward may belong to the user by now
    holdingsHaveChanged('CRYPTO');
  }

  const close = () => setWon(undefined);
  const showPortfolio = () => {
    close();
    navigate('PORTFOLIO');
  };
  return (
    <View style={{ gap: 8 }}>
      <CodeInput
        placeholder="Enter Code"
        value={code}
        isOwned
        color={flaw === undefined ? undefined : 'error'}
        isLoading={isLoading}
        inputLabelAccessLabel="Redeem Voucher Input"
        pillsLabelAccessLabel="Redeem Voucher Pill"
        onChange={type}
        onPillClick={redeem}
      />
      {flaw !== undefined && <FieldError>{flaw}</FieldError>}
      <BottomSheet isVisible={won !== undefined} onClose={close} padding="xl" accessibilityLabel="Successful">
        <Message picture={<GenericLottie sourceName="success" />} title="Successful" words={won ?? ''}>
          <Button title="Go to Portfolio" isButtonFluid onClick={showPortfolio} />
        </Message>
      </BottomSheet>
    </View>
  );
});
