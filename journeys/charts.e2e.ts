import assert from 'node:assert/strict';
import { test } from 'node:test';
import { sleep } from '@/core/async';
import { keep, setOut } from './support';

test('a chart shows the right price under mouse and finger, and only the range that was chosen last', async () => {
  const { page, context, isQuiet, signIn } = await setOut();
  const answers: Record<string, readonly string[]> = {};
  page.on('response', async (response) => {
    const { operationName, variables } = response.request().postDataJSON() ?? {};
    if (operationName !== 'getGraphData') return;
    const { data } = await response.json();
    if (data?.getGraphData) answers[variables.range] = data.getGraphData.prices;
  });
  const choose = (range: string) => page.getByRole('radio', { name: range }).click();
  const shows = async (range: string) => {
    const chart = page.getByRole('slider', { name: new RegExp(`^Price of Gamblecoin, ${range}:`) });
    await chart.waitFor();
    return (await chart.boundingBox())!;
  };
  /** The price in the bubble above the line, as soon as it is not the `old` one. It must be one of that range. */
  const reading = async (range: string, old = 0) => {
    const bubble = await page.waitForFunction((old) => {
      const texts = [...document.querySelectorAll('input')].map(({ value }) => value);
      const price = Number(texts.find((text) => text.startsWith('₹'))?.slice(1));
      return price !== old && price;
    }, old);
    const price = (await bubble.jsonValue()) as number;
    const prices = answers[range]?.map(Number.parseFloat);
    assert.ok(prices?.includes(price), `${price} is no price of ${range}`);
    return price;
  };

  // for this coin the prices of a month fail at first, and those of a year come late
  await signIn('/ASSET?symbol=gamble');
  const day = await shows('1D');
  await page.mouse.move(day.x + 100, day.y + 50);
  await page.mouse.move(day.x + 101, day.y + 50);
  const first = await reading('1day');
  await keep(page, 'chart');
  await page.mouse.move(day.x + 200, day.y + 50);
  await reading('1day', first);

  await choose('1Y');
  await choose('1M');
  await page.getByText('Try again').click();
  await shows('1M');
  await choose('1W');
  const week = await shows('1W');
  await sleep(3000);
  await shows('1W');

  const finger = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...x: number[]) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x.map((x) => ({ x: week.x + x, y: week.y + 100 })),
    });
  await touch('touchStart', 60);
  await sleep(400);
  await touch('touchMove', 150);
  await reading('1week');
  await keep(page, 'chart-finger');
  await touch('touchEnd');
  isQuiet();
});
