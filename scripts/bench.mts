/*
 * Measures the exported web app in a real browser and prints each figure beside its baseline and
 * bound. Two exports run first; the one in the bench folder is served by the sandbox and opened in
 * Chromium. Each round gathers one list of figures, and the medians over all rounds are then
 * judged. Figures are matched between rounds by their position alone, so every round must yield
 * them in the same order.
 */
import { type ExecSyncOptions, execSync } from 'node:child_process';
import { chromium } from 'playwright-core';
import { coinPage } from '../bench/coinPage.ts';
import { expressions } from '../bench/expressions.ts';
import { type Figure, median } from '../bench/figure.ts';
import { firstScripts } from '../bench/firstScripts.ts';
import { scrolling } from '../bench/scrolling.ts';
import { turningLines } from '../bench/turning.ts';
import { start } from '../sandbox/server/main';
import { findBrowser } from './browser.mts';

const ROUNDS = 5;
const folder = 'dist/bench';

const quiet: ExecSyncOptions = { stdio: ['ignore', 'ignore', 'inherit'] };
execSync('npm run -s export:web', quiet);
execSync(`expo export --platform web --output-dir ${folder}`, {
  ...quiet,
  env: { ...process.env, EXPO_PUBLIC_BENCH: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
});
const server = await start(0, folder);
/**
 * The flag gives scripts in the page a global gc().
 */
const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: ['--js-flags=--expose-gc'],
});
const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
// counts React's renders, as its developer tools would
await page.addInitScript(`
  globalThis.drawings = 0;
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true, inject: () => 1, onCommitFiberRoot: () => void drawings++, onCommitFiberUnmount() {},
  };
`);

/** Evaluates on a page that has just been loaded, where nothing has run before. */
async function evaluate<T>(expression: string): Promise<T> {
  await page.goto(`http://127.0.0.1:${server.port}/`);
  // The load event may come before the bundle has set this global.
  await page.waitForFunction('globalThis.figures');
  return page.evaluate(expression);
}

const names = await evaluate<string[]>('Object.keys(figures)');
const rounds: Figure[][] = [];
for (let i = 0; i < ROUNDS; i++) {
  const figures = [firstScripts('dist/web'), ...expressions()];
  for (const name of names) figures.push(...(await evaluate<Figure[]>(`figures.${name}()`)));
  figures.push(...(await turningLines(page)), ...(await scrolling(browser)), ...(await coinPage(browser)));
  rounds.push(figures);
}
await browser.close();
await server.close();

/** What the bound allows, in words, and whether the figure keeps to it. */
function judge({ measured, baseline = Number.NaN, bound }: Figure): [allowed: string, verdict: string] {
  if (!bound) return ['', ''];
  // Without a baseline the product is NaN and the comparison false, so a "times" bound then counts
  // as broken. With times 2 and baseline 10, 20 is ok and 20.1 is OVER.
  const [allowed, isKept] =
    'exactly' in bound
      ? [`${bound.exactly}`, measured === bound.exactly]
      : 'most' in bound
        ? [`at most ${bound.most}`, measured <= bound.most]
        : [`at most ${bound.times} x baseline`, measured <= bound.times * baseline];
  return [allowed, isKept ? 'ok' : 'OVER'];
}

/**
 * Number() undoes the exponent that toPrecision may give: 1234.5 becomes "1.23e+3", then 1230.
 */
const short = (value: number | undefined, unit = '') =>
  value === undefined ? '' : `${Number(value.toPrecision(3))} ${unit.padEnd(2)}`;
const print = (what: string, measured: string, baseline: string, bound: string, verdict: string) =>
  console.log(what.padEnd(52), measured.padStart(10), baseline.padStart(10), ` ${bound.padEnd(22)}`, verdict);

print('', 'measured', 'baseline', 'bound', '');
for (const [i, figure] of rounds[0]!.entries()) {
  const middle = (of: (figure: Figure) => number) => median(rounds.map((figures) => of(figures[i]!)));
  const measured = middle((each) => each.measured);
  // An absent baseline stays undefined; one in the first round must be there in all others, too.
  const baseline = figure.baseline && middle((each) => each.baseline!);
  const [allowed, verdict] = judge({ ...figure, measured, baseline });
  print(figure.what, short(measured, figure.unit), short(baseline, figure.unit), allowed, verdict);
  // Sets only the exit code, so that the remaining rows are still printed.
  if (verdict === 'OVER') process.exitCode = 1;
}
