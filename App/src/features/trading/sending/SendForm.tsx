import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { add, compare, subtract } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { navigate } from '@/core/navigation/navigation';
import { logService } from '@/core/telemetry/log';
import { Button } from '@/design-system/basics/Button';
import { Facts } from '@/design-system/basics/Facts';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { CryptoAddressCard } from '@/design-system/cards/CryptoAddressCard';
import { TextInput } from '@/design-system/fields/TextInput';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { coinPicture } from '@/features/shared/assets/coinPicture';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { SharePills } from '@/features/shared/orders/SharePills';
import { shareOf, useAmount, useVerdict } from '@/features/shared/orders/useAmount';
import { useFreeCoins } from '@/features/trading/useFreeCoins';
import { AddressSheet } from './AddressSheet';
import { isPending, type WalletAddress } from './addresses';
import { Notice } from './Notice';
import { PurposeSheet } from './PurposeSheet';
import { SendHeader } from './SendHeader';
import { useWorth } from './useWorth';

const shares = [
  { label: '25%', value: 0.25 },
  { label: '50%', value: 0.5 },
  { label: '100%', value: 1 },
];

/** The part of the balance that can be sent: without the fee of the network. */
function spendable(balance: unknown, fee: unknown) {
  if (balance === undefined) return undefined;
  const left = subtract(balance, fee);
  return compare(left, 0) < 0 ? '0' : left;
}

interface FormProps {
  currency: string;
  addresses: readonly WalletAddress[];
}

/** The form for how many coins to send, and to which wallet. */
export function SendForm({ currency, addresses }: FormProps) {
  const coin = currency.toUpperCase();
  const [chosen, choose] = useState<string>();
  const usable = addresses.find((each) => !isPending(each)) ?? addresses[0]!;
  const to = addresses.find((each) => each.crypto_withdraw_address_uuid === chosen) ?? usable;
  const { withdrawal_fee: fee = 0, min_withdrawable_amount: least, max_withdrawable_amount: most } = to;
  const precision = parseAmount(to.coin_qty_precision) ?? 8;
  const show = (amount: unknown) =>
    formatCurrency(amount, { currency: '', precision, stripTrailingZeros: true }) || '--';

  useFreshHoldings('CRYPTO');
  const balance = useFreeCoins(currency);
  const available = spendable(balance, fee);
  const { amount, share, pick, type } = useAmount(shares, ({ value }) =>
    shareOf(available, value, precision),
  );
  const { error, leadsTo } = useVerdict(amount, {
    verb: 'withdraw',
    least,
    most,
    balance: available,
    show,
  });
  const worth = useWorth(currency, amount);
  const rest = leadsTo && balance !== undefined ? subtract(balance, add(amount, fee)) : balance;

  const [step, setStep] = useState<'address' | 'purpose' | 'terms'>();
  const close = () => setStep(undefined);
  const [purpose, setPurpose] = useState('');

  const goOn = () => {
    close();
    const payload = {
      currency,
      userCryptoWithdrawalAddressUuid: to.crypto_withdraw_address_uuid,
      purposeOfWithdrawal: purpose,
      expectedWithdrawalFee: String(fee),
      amount: parseAmount(amount) ?? 0,
      address: to.address,
    };
    const { expectedWithdrawalFee } = payload;
    logService({
      name: 'Withdraw Crypto Initiated',
      allProperties: { currency, amount: payload.amount, expectedWithdrawalFee },
    });
    navigate('SEND_CRYPTO_PREVIEW', { payload });
  };
  return (
    <>
      <FormScreen
        header={<SendHeader currency={currency} hasAddresses />}
        footer={
          <Button
            title="Next"
            isButtonFluid
            disabled={!leadsTo || isPending(to)}
            onClick={() => setStep('purpose')}
          />
        }
      >
        <View style={{ gap: 24, paddingVertical: 16 }}>
          <TextInput
            title={`Enter ${coin} Amount`}
            placeholder={`0 ${coin}`}
            variant="wallet"
            size="lg"
            isLocalisedInput
            precision={precision}
            value={amount}
            errorMessage={error}
            inputAccessLabel="Enter amount"
            subTextLeftLabel="Balance:"
            subTextLeftValue={show(balance)}
            subTextRight={`Min: ${show(least)} | Max: ${show(most)}`}
            onChange={type}
          />
          <SharePills
            shares={shares}
            chosen={share}
            onPick={({ label }) => {
              Keyboard.dismiss();
              pick(label);
              logService({
                name: 'Increment Button Clicked',
                allProperties: {
                  page: 'TRADEINPUT',
                  buttonText: label,
                  assetClass: 'Crypto',
                  assetSymbol: currency,
                  tradeType: 'SELL',
                },
              });
            }}
          />
          <Facts
            facts={[
              ...worth,
              { label: 'Network Fees', value: `${show(fee)} ${coin}` },
              { label: 'Remaining Balance', value: `${show(rest)} ${coin}` },
            ]}
          />
          <View style={{ gap: 8 }}>
            <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
              <Text weight={700}>Wallet Address</Text>
              <Pills
                variant="ghost"
                label="Change Address"
                hasGhostPadding={false}
                onClick={() => setStep('address')}
              />
            </View>
            <CryptoAddressCard
              icon={coinPicture(currency)}
              title={to.user_label}
              subTitle={to.address}
              description={isPending(to) ? 'The wallet address will be activated in 24 hrs.' : ''}
            />
          </View>
        </View>
      </FormScreen>
      <AddressSheet
        currency={currency}
        addresses={addresses}
        chosen={to}
        isVisible={step === 'address'}
        onClose={close}
        onChoose={(address) => {
          choose(address.crypto_withdraw_address_uuid);
          close();
        }}
      />
      <PurposeSheet
        purpose={purpose}
        onChange={setPurpose}
        isVisible={step === 'purpose'}
        onClose={close}
        onContinue={() => setStep('terms')}
      />
      <Notice
        title="Withdrawal Terms"
        currency={currency}
        isVisible={step === 'terms'}
        onClose={close}
        onAgree={goOn}
      />
    </>
  );
}
