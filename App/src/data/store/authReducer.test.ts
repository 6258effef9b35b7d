import { expect, test } from 'vitest';
import { Storage } from '@/core/storage/storage';
import { setBioFlag } from './authReducer';
import { makeStore } from './store';

test('the answer on biometric unlock is kept for the next start, an open question is not', () => {
  const store = makeStore();
  const kept = () => [Storage.getItem('bioFlag'), Storage.getItem('bioFlagPhoneNumber')];
  store.dispatch(setBioFlag({ bioFlag: null, typeOfBiometric: 2 }));
  expect(kept()).toEqual([undefined, undefined]);
  store.dispatch(setBioFlag({ bioFlag: 'TRUE', phoneNumber: '9876543210' }));
  expect(kept()).toEqual(['TRUE', '9876543210']);
  const { isBioFlagEnabled, typeOfBiometric } = store.getState().authReducer.authState;
  expect([isBioFlagEnabled, typeOfBiometric]).toEqual(['TRUE', 2]);
});
