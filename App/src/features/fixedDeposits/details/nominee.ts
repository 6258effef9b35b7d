import { capitalise } from '@/core/capitalise';
import { readDate } from '@/core/dates';
import { navigate } from '@/core/navigation/navigation';
import { FD_SAVE_NOMINEE } from '@/data/catalogue/fixedDeposits';
import { refusalIn } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import type { DepositOrder } from '@/data/store/depositOrder';
import { entries } from '@/data/store/entries';
import { addToOrder } from '@/features/fixedDeposits/booking/order';
import { judgeAnswer } from '@/features/shared/outcome/judgeAnswer';
import { orTell, tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { splitName } from './names';

/** What the user has entered of a nominee. */
export interface Entry {
  name: string;
  /** As the form labels it: "Father". */
  relation: string;
  /** Such as "1961-03-08". */
  birth: string;
  address: string;
  pinCode: string;
}

export const entryOf = (nominee: DepositOrder['nominee_details']): Entry => {
  const { first_name = '', last_name = '', nominee_relationship = '', dob = '', address } = nominee;
  return {
    name: `${first_name} ${last_name}`.trim(),
    relation: capitalise(nominee_relationship),
    birth: dob,
    address: address?.address_details ?? '',
    pinCode: address?.pin_code ? String(address.pin_code) : '',
  };
};

/** Throws if the service has refused. Any other answer counts as success, because this service does not confirm. */
function accepted(answer: unknown) {
  const refusal = refusalIn(answer);
  if (refusal) throw refusal;
}

const words = {
  refused: 'Your nominee was not saved. Please try again',
  unconfirmed: 'We could not confirm your nominee. Please save them again',
  done: 'Your nominee is saved',
};

/**
 * Saves the nominee at the backend, adds them to the order, and opens the next page unless the user has changed the form
 * meanwhile.
 */
export async function saveNominee(
  { name, relation, birth, address, pinCode }: Entry,
  isUnchanged: () => boolean,
) {
  const screen = thisScreen();
  const [first_name, last_name] = splitName(name);
  const person = { first_name, last_name, nominee_relationship: relation, guardian_details: {} };
  const address_details = address.trim();
  const data = {
    ...person,
    dob: readDate(birth).format('DD/MM/YYYY'),
    address: { address_details, pin_code: pinCode },
  };
  await orTell(() => judgeAnswer(send(FD_SAVE_NOMINEE, { data }, { mayBeEmpty: true }), accepted), words);
  addToOrder({
    nominee_details: { ...person, dob: birth, address: { address_details, pin_code: Number(pinCode) } },
    skipped_nominee: false,
  });
  if (!screen.isInFront()) tellEnd('positive', words.done);
  else if (isUnchanged()) navigate(entries().isRoutedFromProfile ? 'KYC_MAIN' : 'BUY_FD_PREVIEW');
}
