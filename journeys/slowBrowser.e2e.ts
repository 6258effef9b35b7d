import { test } from 'node:test';
import { setOut } from './support';

test('a page that was opened right after a step back stays, however late the browser takes that step', async () => {
  const { page, isAt, press, sees, signIn } = await setOut();
  await signIn('/PORTFOLIO');
  await press('Earn on your coins');
  await sees('Let your coins earn up to');
  await page.evaluate(() => {
    const go = history.go.bind(history);
    history.go = (steps) => void setTimeout(go, 1300, steps);
  });
  await press('Back');
  await press('Statements and tax');
  await page.waitForTimeout(2000);
  await isAt('REPORTS');
});
