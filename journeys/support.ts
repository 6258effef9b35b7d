import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after } from 'node:test';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { start } from '../sandbox/server/main';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { findBrowser } from '../scripts/browser.mts';

const web = join(import.meta.dirname, '../dist/web');
const shots = join(import.meta.dirname, '../dist/shots');

type Server = Awaited<ReturnType<typeof start>>;

/** A text is meant whole; for a part of one, give a pattern. */
type Words = string | RegExp;

/** Screens lie on top of one another: only what the user can see counts. */
const SEEN = 'visible=true';
const seen = (page: Page, words: Words) => page.getByText(words, { exact: true }).locator(SEEN).first();

/** Opens an address of the app as the returning user, who comes as far as the PIN. */
async function signInLocked(page: Page, address = '/') {
  await page.goto(new URL(address, page.url()).href);
  await seen(page, 'Enter your Mobile Number').waitFor();
  await page.getByPlaceholder('10-digit number').click();
  await page.keyboard.type(RETURNING.phone);
  await page.keyboard.press('Enter');
  await seen(page, 'Enter OTP').waitFor();
  await page.getByPlaceholder('000000').click();
  await page.keyboard.type(OTP);
  await page.keyboard.press('Enter');
  await seen(page, 'Enter Your PIN').waitFor();
}

export async function signIn(page: Page, address?: string) {
  await signInLocked(page, address);
  await page.keyboard.type(RETURNING.pin);
}

/** What a user sees and does. */
function userOf(page: Page, context: BrowserContext, server: Server) {
  return {
    sees: (words: Words) => seen(page, words).waitFor(),
    isGone: (words: Words) => seen(page, words).waitFor({ state: 'detached' }),
    press: (name: string) => page.getByRole('button', { name, exact: true }).locator(SEEN).click(),
    /** Waits for what no text tells. */
    until: async (holds: () => boolean) => {
      for (let i = 0; i < 200 && !holds(); i++) await page.waitForTimeout(50);
      assert.ok(holds(), `not reached: ${holds}`);
    },
    /** What has reached the backend of an operation, or of a path. */
    arrived: (name: string) => server.requests.filter((request) => request.name === name),

    signInLocked: (address?: string) => signInLocked(page, address),
    signIn: (address?: string) => signIn(page, address),

    /** Waits until a price such as ₹56,12,345.10 has changed before the user's eyes. */
    seesPriceMove: async (price = /^₹\d\d,\d\d,\d{3}\.\d\d$/) => {
      const before = await seen(page, price).textContent();
      await page.waitForFunction((old) => !document.body.textContent.includes(old), String(before));
    },
    /** Pulls the page down with a finger. */
    pull: async () => {
      const finger = await context.newCDPSession(page);
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...y: number[]) =>
        finger.send('Input.dispatchTouchEvent', { type, touchPoints: y.map((y) => ({ x: 180, y })) });
      await touch('touchStart', 180);
      for (let y = 200; y <= 400; y += 20) await touch('touchMove', y);
      await touch('touchEnd');
    },
  };
}

/** The exported app in a browser of a phone's size, with a sandbox of its own. All ends with the test file. */
export async function setOut(size = { width: 390, height: 844 }) {
  const server = await start(0, web);
  const browser = await chromium.launch({ executablePath: await findBrowser() });
  after(async () => {
    await browser.close();
    await server.close();
  });
  const context = await browser.newContext({ viewport: size, hasTouch: true, colorScheme: 'dark' });
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);

  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(String(error)));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) complaints.push(message.text());
  });
  /** The console had nothing to complain about. A browser reports each request that is refused, as a wrong PIN is. */
  const isQuiet = (tolerated = /^Failed to load resource/) =>
    assert.deepEqual(
      complaints.filter((text) => !tolerated.test(text)),
      [],
    );

  await page.goto(`http://127.0.0.1:${server.port}/`);
  return { page, context, server, isQuiet, ...userOf(page, context, server) };
}
export type Journey = Awaited<ReturnType<typeof setOut>>;

/** Keeps a picture of the page in both themes, for whoever changes it. */
export async function keep(page: Page, name: string) {
  mkdirSync(shots, { recursive: true });
  for (const colorScheme of ['light', 'dark'] as const) {
    await page.emulateMedia({ colorScheme });
    await page.waitForTimeout(150);
    await page.screenshot({ path: join(shots, `${name}-${colorScheme}.png`) });
  }
}
