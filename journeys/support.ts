import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, type TestContext } from 'node:test';
import {
  type BrowserContext,
  chromium,
  type ElementHandle,
  type Locator,
  type Page,
  selectors,
} from 'playwright-core';
import { start } from '../sandbox/server/main';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { times } from '../sandbox/world/times';
import { findBrowser } from '../scripts/browser.mts';

const web = join(import.meta.dirname, '..', process.env.WEB ?? 'dist/web');
const shots = join(import.meta.dirname, '../dist/shots');

/** Milliseconds in which a user reads a button. An earlier press may not count, nor a second one within that time. */
const READING = Number(process.env.READING ?? 1000);
/** How long a journey waits for anything, in milliseconds. */
const PATIENCE = Number(process.env.PATIENCE ?? 90_000);

// nothing ends by itself, because a journey may still look at what comes before: it says itself when a bank is done
const HOUR = 3_600_000;
Object.assign(times, { bank: HOUR, review: HOUR });

type Server = Awaited<ReturnType<typeof start>>;

/** A text must match as a whole. For a part of it, use a pattern. */
type Words = string | RegExp;

/** Screens lie on top of one another: only what the user can see counts. */
const SEEN = 'visible=true';
const seen = (page: Page, words: Words) => page.getByText(words, { exact: true }).locator(SEEN).first();

/** Finds the pages of tabs that are still on the way to their places. */
const sliding = selectors.register('sliding', () => ({
  queryAll(root: ParentNode) {
    return [...root.querySelectorAll('[role=tabpanel]:not([inert], [inert] *)')].filter((page) => {
      const { left, right } = page.getBoundingClientRect();
      return left < -5 || right > innerWidth + 5;
    });
  },
}));

type User = Readonly<Record<'phone' | 'pin', string>>;

/** Opens an address of the app, or stays at the open page for "", and signs a user in, up to the page that asks for the PIN. */
async function signInLocked(page: Page, address = '/', { phone }: User = RETURNING) {
  const { href, origin } = new URL(address, page.url());
  // the journey has begun at this address, so it is open already
  if (address && (href !== `${origin}/` || href !== page.url()))
    await page.goto(href, { waitUntil: 'commit' });
  await seen(page, 'Enter your Mobile Number').waitFor();
  await page.getByPlaceholder('10-digit number').click();
  await page.keyboard.type(phone);
  await page.keyboard.press('Enter');
  await seen(page, 'Enter OTP').waitFor();
  await page.getByPlaceholder('000000').click();
  await page.keyboard.type(OTP);
  await page.keyboard.press('Enter');
  await seen(page, 'Enter Your PIN').waitFor();
}

export async function signIn(page: Page, address?: string, user: User = RETURNING) {
  await signInLocked(page, address, user);
  await page.keyboard.type(user.pin);
}

/** What a control says, figures aside. Undefined once it has gone. */
const wordsOf = (control: ElementHandle | null) =>
  control
    ?.evaluate((node) => (node.isConnected ? node.textContent?.replace(/\d[\d.,]*/g, '') : undefined))
    // with its whole page
    .catch(() => undefined);

/**
 * Waits until the user has read a control. An order's button takes no press before that. When another one takes its
 * place, or it says something else, they read it anew.
 */
export async function read(control: Locator) {
  for (let before: string | undefined, now: string | undefined; now === undefined || now !== before; ) {
    const element = await control.elementHandle();
    before = await wordsOf(element);
    await control.page().waitForTimeout(READING);
    now = await wordsOf(element);
  }
}

/** What a user sees and does. */
function userOf(page: Page, context: BrowserContext, server: Server) {
  const isGone = (words: Words) => seen(page, words).waitFor({ state: 'detached' });
  const press = async (name: Words) => {
    const button = page
      .getByRole('button', { name, exact: true })
      // the veil behind a sheet closes it, too, but is out of the keyboard's way
      .and(page.locator(':not([tabindex="-1"])'))
      .locator(SEEN);
    await read(button);
    await button.click();
  };
  /** Types into the field of this name, in place of what it holds. */
  const fill = async (field: string, text: string) => {
    await page.getByLabel(field, { exact: true }).locator(SEEN).click();
    await page.keyboard.press('Control+A');
    await page.keyboard.type(text);
  };
  return {
    sees: (words: Words) => seen(page, words).waitFor(),
    /** The address of a screen, such as "WALLET". */
    isAt: (screen: string) => page.waitForURL(({ pathname }) => pathname === `/${screen}`),
    isGone,
    /** Sees a sheet with these words, and closes it. */
    dismiss: async (words: Words) => {
      await seen(page, words).waitFor();
      await page.keyboard.press('Escape');
      await isGone(words);
    },
    press,
    /**
     * Presses "Try again" for an operation that a fault has let fail up to now. The app asks again by itself, too, so no
     * answer may come before the press.
     */
    tryAgain: async (operation: string) => {
      await seen(page, 'Try again').waitFor();
      server.faults.clear();
      const answer = server.faults.hold(operation);
      await press('Try again');
      answer();
    },
    fill,
    /** Proves by Aadhaar who they are, and holds no public office. */
    proveIdentity: async () => {
      await press('Enter Aadhaar');
      await seen(page, /^First your PAN, then your Aadhaar/).waitFor();
      await fill('PAN', 'ABCPN1234K');
      await fill('Date of birth', '28/02/1999');
      await press('Continue');
      await page.frameLocator('iframe').getByRole('button', { name: 'Share my Aadhaar' }).click();
      await page.getByRole('radio', { name: 'No' }).click();
      await press('Confirm');
    },
    /** Does something, and sees words that soon go away by themselves. */
    glimpses: async (words: string, act: () => Promise<unknown>) => {
      const shown = page.waitForFunction((words) => document.body.textContent.includes(words), words);
      await Promise.all([shown, act()]);
    },
    /** Waits for something that no text on the page shows. */
    until: async (holds: () => boolean | Promise<boolean>) => {
      // a test may have stopped the other clock
      const end = performance.now() + PATIENCE;
      while (!(await holds())) {
        assert.ok(performance.now() < end, `not reached: ${holds}`);
        await page.waitForTimeout(50);
      }
    },
    /** The requests that have reached the backend, by operation or path. */
    arrived: (name: string) => server.requests.filter((request) => request.name === name),

    signInLocked: (address?: string) => signInLocked(page, address),
    signIn: (address?: string, user?: User) => signIn(page, address, user),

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

/** What a failed journey tells about its page. */
async function wordsOn(page: Page) {
  const words = await page.innerText('body', { timeout: 5000 }).catch(String);
  return `${page.url()} says: ${words.slice(0, 2000)}`;
}

/** The exported app in a browser of a phone's size, with a sandbox of its own. All ends with the test. */
export async function setOut(size = { width: 390, height: 844 }) {
  // first, because a sandbox would keep the process alive if no browser starts
  const browser = await chromium.launch({ executablePath: await findBrowser() });
  const server = await start(0, web);
  const context = await browser.newContext({ viewport: size, hasTouch: true, colorScheme: 'dark' });
  const page = await context.newPage();
  after(async (test) => {
    // the types of Node 20 do not know of it
    const { passed } = test as unknown as { passed: boolean };
    if (!passed) (test as TestContext).diagnostic(await wordsOn(page));
    await browser.close();
    await server.close();
    // the app may hide that the backend has refused a request
    assert.deepEqual(server.world.misfits, [], 'requests that the sandbox does not take');
  });
  page.setDefaultTimeout(PATIENCE);
  // each click waits for its end: one into such a page makes the browser scroll, and so opens the page before again
  await sliding;
  await page.addLocatorHandler(page.locator('sliding=tab').first(), async () => {});

  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(String(error)));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) complaints.push(message.text());
  });
  /**
   * Fails if the console has errors or warnings. A browser reports each refused request there, such as one with a wrong
   * PIN, so those are tolerated.
   */
  const isQuiet = (tolerated = /^Failed to load resource/) =>
    assert.deepEqual(
      complaints.filter((text) => !tolerated.test(text)),
      [],
    );

  // does not wait for the page, because most journeys open another one at once
  await page.goto(`http://127.0.0.1:${server.port}/`, { waitUntil: 'commit' });
  return { page, context, server, isQuiet, ...userOf(page, context, server) };
}
export type Journey = Awaited<ReturnType<typeof setOut>>;

/** How many pages the feed, or the pages beside each other, are from the first one. */
export const placeOf = (page: Page, axis: 'x' | 'y') =>
  page
    .locator(`[style*="scroll-snap-type: ${axis}"]`)
    .locator('visible=true')
    .first()
    .evaluate(
      (pages, axis) =>
        axis === 'x' ? pages.scrollLeft / pages.clientWidth : pages.scrollTop / pages.clientHeight,
      axis,
    );

/** Takes a picture of the page in both themes, for developers who change it. */
export async function keep(page: Page, name: string) {
  if (process.env.PICTURES === 'none') return;
  mkdirSync(shots, { recursive: true });
  for (const colorScheme of ['light', 'dark'] as const) {
    await page.emulateMedia({ colorScheme });
    await page.waitForTimeout(150);
    // a click into a page that is still being drawn anew would miss
    await page.evaluate(() => new Promise((drawn) => requestIdleCallback(drawn, { timeout: 5000 })));
    await page.screenshot({ path: join(shots, `${name}-${colorScheme}.png`) });
  }
}
