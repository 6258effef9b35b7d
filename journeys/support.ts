import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after } from 'node:test';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { start } from '../sandbox/main';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { findBrowser } from '../scripts/browser.mts';

const web = join(import.meta.dirname, '../dist/web');
const shots = join(import.meta.dirname, '../dist/shots');

export interface Journey {
  page: Page;
  context: BrowserContext;
  server: Awaited<ReturnType<typeof start>>;
  /** What the browser's console complained about so far. */
  complaints: string[];
}

/** The exported app in a browser of a phone's size, with a sandbox of its own. All ends with the test file. */
export async function setOut(size = { width: 390, height: 844 }): Promise<Journey> {
  const server = await start(0, web);
  const browser = await chromium.launch({ executablePath: await findBrowser() });
  after(async () => {
    await browser.close();
    await server.close();
  });
  const context = await browser.newContext({ viewport: size, hasTouch: true, colorScheme: 'dark' });
  const page = await context.newPage();
  page.setDefaultTimeout(10_000);
  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(String(error)));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) complaints.push(message.text());
  });
  await page.goto(`http://127.0.0.1:${server.port}/`);
  return { page, context, server, complaints };
}

/** Opens an address of the app as the returning user, who signs in and unlocks. */
export async function signIn(page: Page, address = '/') {
  await page.goto(new URL(address, page.url()).href);
  for (const [question, answer] of [
    ['Enter your Mobile Number', RETURNING.phone],
    ['Enter OTP', OTP],
  ] as const) {
    await page.getByText(question, { exact: true }).first().waitFor();
    await page.keyboard.type(answer);
    await page.keyboard.press('Enter');
  }
  await page.getByText('Enter Your PIN').waitFor();
  await page.keyboard.type(RETURNING.pin);
}

/** Keeps a picture of the page in both themes, for whoever changes it. */
export async function keep(page: Page, name: string) {
  mkdirSync(shots, { recursive: true });
  for (const colorScheme of ['light', 'dark'] as const) {
    await page.emulateMedia({ colorScheme });
    await page.waitForTimeout(150);
    await page.screenshot({ path: join(shots, `${name}-${colorScheme}.png`) });
  }
}
