import { expect, test } from 'vitest';
import { hasAllDetails, readDetails, writeDetails } from './details';

const state = {
  maritalStatus: { value: 'SINGLE', error: '' },
  mothersName: { value: ' Anna ', error: '' },
  OccupationInput: { value: { value: '01', label: 'Service' }, error: '' },
  sourceWealth: { value: { value: '', label: '' }, error: '' },
  income: { value: 32, error: '' },
  countryTextInput: { value: '', error: '' },
};

test('every detail that was asked for must be filled in, and no other is sent', () => {
  const details = readDetails(state);
  expect(hasAllDetails(details, false)).toBe(false);
  const complete = { ...details, sourceWealth: '02' };
  expect(hasAllDetails(complete, false)).toBe(true);
  expect(hasAllDetails(complete, true)).toBe(false);
  expect(writeDetails(complete, false)).toEqual({
    marital_status: 'SINGLE',
    mother_name: 'Anna',
    occupation: '01',
    source_of_income: '02',
    gross_annual_income: '32',
    country_of_birth: '',
  });
  const more = { gender: 'M', fathersName: 'Ravi', pinCode: '560001', locationTextInput: 'Bengaluru' };
  expect(hasAllDetails({ ...complete, ...more }, true)).toBe(true);
  expect(writeDetails({ ...complete, ...more }, true)).toMatchObject({
    gender: 'M',
    father_name: 'Ravi',
    pincode: '560001',
    location: 'Bengaluru',
  });
});
