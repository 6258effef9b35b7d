import { expect, test } from 'vitest';
import { clearUsStockState, setUsStockState, usStockKyc } from './usStockKyc';

test('who may trade still may when the form is emptied', () => {
  const passed = setUsStockState({ kycStatus: 'PASS', isUsStockKYCDone: true, city: 'Pune', country: '' });
  const { kycData } = usStockKyc(usStockKyc(undefined, passed), clearUsStockState());
  expect(kycData).toMatchObject({ kycStatus: 'PASS', isUsStockKYCDone: true, country: 'India' });
  expect(kycData).not.toHaveProperty('city');
});
