import type { Page } from 'playwright-core';
import type { Figure } from './figure';

/** Lines of a chart turn into one another on a processor that is slowed four times. */
export async function turningLines(page: Page): Promise<Figure[]> {
  await page.reload();
  await page.waitForFunction('globalThis.turning');
  const processor = await page.context().newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const measured = await page.evaluate<number>('turning()');
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await processor.detach();
  return [{ what: 'a frame while lines turn, slowed 4 times', measured, unit: 'ms', bound: { most: 20 } }];
}
