import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('the user looks at their orders, deletes one, and sees those of the past', async () => {
  const { signIn, sees, press, isQuiet } = await startPhone();
  await signIn();
  await press('Portfolio');
  await press('Orders');
  await press('Pending');
  await press('Delete Order');
  await press('Yes, Delete');
  await sees('Order Deleted Successfully');
  await press('History');
  await press('Completed');
  await sees('Download Invoice');
  await isQuiet();
});
