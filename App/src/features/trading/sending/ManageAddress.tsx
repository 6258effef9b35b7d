import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { goBack, navigate } from '@/core/navigation/navigation';
import { DELETE_CRYPTO_WALLET } from '@/data/catalogue/trading';
import { Button } from '@/design-system/basics/Button';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { CryptoAddressCard } from '@/design-system/cards/CryptoAddressCard';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { coinPicture } from '@/features/shared/assets/coinPicture';
import { deliberate } from '@/sdui/kit/gated';
import { submit } from '@/sdui/kit/submit';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { isPending, useAddresses, type WalletAddress } from './addresses';
import type { CoinParams, CoinProps } from './forCoin';
import { showGreenToast, tellAdded } from './toasts';

/** The verb for removing an address: one that is not active yet is cancelled, any other one deleted. */
const verbFor = (address: WalletAddress) => (isPending(address) ? 'cancel' : 'delete');

async function remove(address: WalletAddress) {
  const { user_label, crypto_withdraw_address_uuid: id } = address;
  const verb = verbFor(address);
  const done = `Wallet Address ${verb === 'cancel' ? 'Cancelled' : 'Deleted'} Successfully`;
  const wallet = { user_label, user_crypto_withdrawal_address_uuid: id };
  const refused = `Unable to ${verb} wallet address`;
  await submit(DELETE_CRYPTO_WALLET, wallet, { lookAt: 'your addresses', refused, done });
  showGreenToast(done);
}

interface ListParams extends CoinParams {
  /** The user comes from the form, which has just saved an address. */
  added?: boolean;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    MANAGE_ADDRESS: ListParams;
  }
}

/** The user's wallets outside of the app, for one coin. */
export function ManageAddress({ currency, params }: CoinProps<'MANAGE_ADDRESS'>) {
  const { value: addresses, hasFailed, reload } = useAddresses(currency);
  const isLoaded = addresses !== undefined;
  useEffect(() => {
    // after a reload this parameter is the text "true", and nothing has just been added
    if (isLoaded && params.added === true) tellAdded();
  }, [isLoaded, params]);

  const [chosen, choose] = useState<WalletAddress>();
  const confirm = async () => {
    try {
      await remove(chosen!);
    } finally {
      choose(undefined);
      void reload();
    }
  };
  return (
    <>
      <FormScreen
        header={<PageHeader title="Wallet Address" onBack={goBack} />}
        footer={
          <Button
            title={`Add New ${currency} Address`}
            isButtonFluid
            onClick={() => navigate('ADD_WALLET_ADDRESS', { currency })}
          />
        }
      >
        <View style={{ gap: 12, paddingVertical: 16 }}>
          {addresses?.map((address) => (
            <CryptoAddressCard
              key={address.crypto_withdraw_address_uuid}
              icon={coinPicture(currency)}
              title={address.user_label}
              subTitle={address.address}
              ctaLabel={isPending(address) ? 'Cancel' : 'Delete'}
              description={isPending(address) ? 'The wallet address will be activated in 24 hrs.' : ''}
              onPillClick={() => choose(address)}
            />
          ))}
          {hasFailed && <LayoutNodes nodes={[tryAgain(reload)]} />}
          {!isLoaded && !hasFailed && <Shimmer style={{ height: 140, borderRadius: 12 }} />}
        </View>
      </FormScreen>
      <BottomSheet isVisible={chosen !== undefined}>
        {chosen && (
          <View style={{ gap: 16 }}>
            <Text variant="header3" weight={800} textAlign="center">
              Please Note
            </Text>
            <Text variant="body" color="grey01_black04" textAlign="center">
              {`Are you sure you want to ${verbFor(chosen)} the "${chosen.user_label}" address?`}
            </Text>
            <Button title="Yes" variant="secondary" isButtonFluid onClick={deliberate(confirm)} />
            <Button title="Cancel" isButtonFluid onClick={() => choose(undefined)} />
          </View>
        )}
      </BottomSheet>
    </>
  );
}
