import { expect, test } from 'vitest';
import { Storage } from '@/core/storage/storage';
import { setBioFlag } from './authReducer';
import { makeStore } from './store';

test('the answer on biometric unlock is kept for the next start, an open question is not', () => {
  const store = makeStore();
  const kept = () => Storage.getItem('bioFlag');
  store.dispatch(setBioFlag({ bioFlag: null, typeOfBiometric: 2 }));
  expect(kept()).toBeUndefined();
  store.dispatch(setBioFlag({ bioFlag: 'TRUE' }));
  expect(kept()).toBe('TRUE');
  const { isBioFlagEnabled, typeOfBiometric } = store.getState().authReducer.authState;
  expect([isBioFlagEnabled, typeOfBiometric]).toEqual(['TRUE', 2]);
});
