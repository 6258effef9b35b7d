import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { goBack, popStackAndNavigate } from '@/core/navigation/navigation';
import { useUnchanged } from '@/core/react/useUnchanged';
import { isRecord, readPath } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { logRecord } from '@/core/telemetry/log';
import { ADD_CRYPTO_WALLET, VALIDATE_ADDRESS } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { Button } from '@/design-system/basics/Button';
import { TextInput } from '@/design-system/fields/TextInput';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { submit } from '@/sdui/kit/submit';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { tellAdded } from './toasts';

interface Entered {
  name: string;
  address: string;
  tag: string;
}
const nothing: Entered = { name: '', address: '', tag: '' };

const LONGEST = 20;

/** Whether the backend takes the text for an address of the coin. */
async function isValid(currency: string, { name, address }: Entered): Promise<boolean> {
  try {
    const answer = await ask(VALIDATE_ADDRESS, { params: { currency, address, sec_identifier: name } });
    if (!isRecord(answer)) throw new Error('no answer came');
    return readPath(answer, 'data.isvalid') === true;
  } catch (error) {
    if (!isOver(error)) showNotificationToast('error', 'We could not check the address. Please try again');
    throw error;
  }
}

/** Saves a wallet outside of the app, to which coins can be sent from tomorrow on. */
export function AddWalletAddress({ currency }: { currency: string }) {
  const coin = currency.toUpperCase();
  const [entered, setEntered] = useState(nothing);
  const field = (name: keyof Entered, longest = Number.POSITIVE_INFINITY) => ({
    value: entered[name],
    onChange: (text: string) => {
      if (text.length <= longest) setEntered((held) => ({ ...held, [name]: text }));
    },
  });

  const isUnchanged = useUnchanged(entered);
  const save = async () => {
    Keyboard.dismiss();
    const screen = thisScreen();
    const typed = { ...entered, address: entered.address.trim() };
    const isFine = await isValid(currency, typed);
    if (!screen.isInFront() || !isUnchanged()) return undefined;
    if (!isFine) {
      showNotificationToast('error', 'Please Enter Valid Address', true);
      return setEntered(nothing);
    }
    const { name: userLabel, address, tag: addressTag } = typed;
    const wallet = { address, addressTag, userLabel, currency };
    const answer = await submit(ADD_CRYPTO_WALLET, wallet, {
      lookAt: 'your addresses',
      refused: 'Cannot add address',
      done: 'Address Added Succesfully',
    });
    logRecord(readPath(answer, 'logServiceEvent'), { currency });
    // the list takes the place of this form, so that back leads to where the user wanted the address
    if (screen.isInFront() && isUnchanged())
      popStackAndNavigate(1, 'MANAGE_ADDRESS', { currency, added: true });
    else tellAdded();
    return undefined;
  };
  return (
    <FormScreen
      header={<PageHeader title="Add Wallet Address" onBack={goBack} />}
      footer={
        <Button
          title="Save"
          isButtonFluid
          disabled={!entered.name || !entered.address.trim()}
          onClick={save}
        />
      }
    >
      <View style={{ gap: 24, paddingVertical: 16 }}>
        <TextInput
          title={`${coin} Wallet Name`}
          placeholder={`Add ${coin}`}
          size="sm"
          autoFocus
          {...field('name', LONGEST)}
        />
        <TextInput
          title={`${coin} Wallet Address`}
          placeholder={`Add ${coin} Address`}
          size="sm"
          multiline
          // coins that are sent to another address are lost
          autoCorrect={false}
          numberOfLines={2}
          {...field('address')}
        />
        <TextInput title={`${coin} Wallet Tag`} placeholder="Add tag" size="sm" {...field('tag', LONGEST)} />
      </View>
    </FormScreen>
  );
}
