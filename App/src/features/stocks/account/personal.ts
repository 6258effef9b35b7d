import { type Choices, codeOf } from '@/content/options/choices';
import { cities } from '@/content/options/cities';
import { type StateCode, states } from '@/content/options/states';
import { isValidPincode } from '@/sdui/fields/validators';
import { chosen, given, type Step } from './step';

const stateCodes: Choices = Object.fromEntries(Object.entries(states).map(([code, name]) => [name, code]));
export const stateNames = Object.keys(stateCodes);

/** The cities and towns of a state, both by name. */
export function citiesOf(state: string | undefined): readonly string[] {
  const code = codeOf(stateCodes, state) as StateCode | undefined;
  return code ? cities[code].split('|') : [];
}
const known = new Set(stateNames.flatMap(citiesOf).map((city) => city.toLowerCase()));

export const personal: Step = {
  title: 'Personal Details',
  id: 'personal',
  rules: [
    given('gender', 'Please select gender'),
    given('maritalStatus', 'Please select marital status'),
    given('address1', 'Please enter address line 1'),
    given('address2', 'Please enter address line 2'),
    {
      field: 'postalCode',
      isFine: ({ postalCode }) => isValidPincode(postalCode),
      flaw: 'Please enter a valid pincode',
    },
    chosen('state', stateCodes, 'Please select a state'),
    {
      field: 'city',
      isFine: ({ city = '' }) => known.has(city.trim().toLowerCase()),
      flaw: 'Please select a city',
    },
  ],
  write: ({ gender, maritalStatus, address1, address2, postalCode, state, city }) => ({
    gender,
    maritalStatus,
    address1,
    address2,
    postalCode,
    country: 'India',
    state,
    city,
  }),
};
