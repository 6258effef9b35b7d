import { expect, test } from 'vitest';
import { usStockKyc, withoutAnswers } from './usStockKyc';

test('who may trade still may when the form is emptied', () => {
  const passed = { ...usStockKyc.kycData, kycStatus: 'PASS', isUsStockKYCDone: true, city: 'Pune' } as const;
  const emptied = withoutAnswers({ ...passed, country: '' });
  expect(emptied).toMatchObject({ kycStatus: 'PASS', isUsStockKYCDone: true, country: 'India' });
  expect(emptied).not.toHaveProperty('city');
});
