import type { ActionRequest } from '@/core/layout';
import { box, button, fed, node, note } from '@/core/nodes';
import { initialState, page, withFooter } from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { learn } from '../../world/checkEnds';
import { type Identity, identityOf } from '../../world/identity';
import { CODE, confirmTyped, emailPart } from './email';

/** The text of a field, and its error. */
interface Entry {
  value?: string;
  error?: string;
}
const PAN = 'basic_pan';
const NAME = 'basic_name';
const BIRTHDAY = 'basic_birthday';
const ENTRIES = [PAN, NAME, BIRTHDAY] as const;
type Details = Partial<Record<(typeof ENTRIES)[number] | typeof CODE, Entry>>;

const field = (
  entry: (typeof ENTRIES)[number],
  title: string,
  placeholder: string,
  validations: Readonly<Record<string, unknown>>,
  formatting: readonly string[] = [],
) =>
  node('textInput', {
    title,
    placeholder,
    stateKey: `localState.componentState.${entry}.value`,
    errorMessageStateKey: `localState.componentState.${entry}.error`,
    actions: {
      onChange: { name: 'onInputChange', params: { stateIdentifier: entry, formatting, validations } },
    },
  });

/** The form for the user's own details. It comes first, whichever way they then prove who they are. */
function form(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const { panNumber, birthday, flow } = identityOf(account);
  const order = flow === 'Express' ? 'First your PAN, then your Aadhaar. ' : '';
  const known = { [PAN]: panNumber, [NAME]: account.fullName, [BIRTHDAY]: birthday.replaceAll('-', '/') };
  const filled = Object.entries(known).map(([entry, value]) => [entry, { value, error: '' }]);
  const send: ActionRequest = {
    name: 'callAPI',
    params: {
      queries: [
        {
          name: 'saveBasicDetails',
          type: 'mutation',
          variables: { identifiers: Object.fromEntries([...ENTRIES, CODE].map((entry) => [entry, entry])) },
        },
      ],
    },
  };
  return withFooter(
    page(
      'About you',
      note(`${order}Enter your details as on your PAN card.`, {
        mt: 'xs',
        mb: 'lg',
      }),
      box(
        { gap: 20 },
        field(
          PAN,
          'PAN',
          'ABCDE1234F',
          { pan_number: true, validationMessage: { pan_number: 'Enter a valid PAN, e.g. ABCDE1234F' } },
          ['UPPERCASE', 'NO_SPACE'],
        ),
        field(NAME, 'Full name', 'As on your PAN card', {
          regex: "^[A-Za-z .']+$",
          regexErrorMessage: 'Letters only, as on your PAN card',
        }),
        field(BIRTHDAY, 'Date of birth', '31/12/1990', {
          regex: '^(\\d{8}|\\d{1,2}[/.-]\\d{1,2}[/.-]\\d{4})$',
          regexErrorMessage: 'Day, month and year, e.g. 31/12/1990',
        }),
        ...emailPart(caller),
      ),
      initialState(Object.fromEntries(filled)),
    ),
    fed('updateAttributes_main', button('Continue', send, { disabled: true }), {
      condition: { identifiers: ENTRIES, success: { disabled: false }, failure: { disabled: true } },
    }),
  );
}

/** PANs that count as unknown. */
const UNKNOWN = /^.{5}0000/;
const AGE = 18;

/** Reads a birthday as 31-12-1990, also if it is written 31121990 or 31.12.1990. */
const readDay = (text: string) =>
  text
    .replace(/^(\d\d)(\d\d)(\d{4})$/, '$1-$2-$3')
    .split(/[/.-]/)
    .map((part) => part.padStart(2, '0'))
    .join('-');

/** The first error in the details, with its field. */
function flawIn(pan: string, birthday: string): readonly [entry: keyof Details, error: string] | undefined {
  if (!/^[A-Z]{5}\d{4}[A-Z]$/.test(pan) || UNKNOWN.test(pan)) return [PAN, 'This PAN does not exist'];
  const [day = 0, month = 0, year = 0] = birthday.split('-').map(Number);
  const born = new Date(Date.UTC(year, month - 1, day));
  if (born.getUTCDate() !== day || born.getUTCMonth() !== month - 1)
    return [BIRTHDAY, 'This date does not exist'];
  return Date.UTC(year + AGE, month - 1, day) > Date.now()
    ? [BIRTHDAY, `You must be ${AGE} or older to invest`]
    : undefined;
}

/** The next page of the check, by the way that the user has chosen. */
const NEXT = { '': 'KCP', Express: 'DIGIO_WV', Manual: 'KYC' } as const satisfies Record<
  Identity['flow'],
  string
>;

const save: Answer = ({ params = {} }: { params?: Details }, caller) => {
  const account = signedIn(caller);
  const [pan = '', name = '', birthday = ''] = ENTRIES.map((entry) => params[entry]?.value?.trim());
  const born = readDay(birthday);
  const flaw = flawIn(pan, born);
  const identifiers = flaw
    ? { [flaw[0]]: { value: params[flaw[0]]?.value, error: flaw[1] } }
    : confirmTyped(params, caller);
  if (identifiers)
    return {
      success: false,
      callback: { functionName: 'updateComponentState', callbackParams: { identifiers } },
    };
  Object.assign(account, { fullName: name, firstName: name.split(' ')[0] });
  learn(account, { panNumber: pan, birthday: born, basic: 'PASS' });
  return {
    success: true,
    callback: { functionName: 'popAndGoToPage', callbackParams: { page: NEXT[identityOf(account).flow] } },
  };
};

export const basicDetails: Area = {
  operations: { saveBasicDetails: save },
  pages: { BASIC_DETAILS_VERIFICATION_FORM: form },
  endings: { 'A PAN with 0000 in it': 'It does not exist.' },
};
