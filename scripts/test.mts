import { spawn } from 'node:child_process';
import { chromium } from 'playwright-core';
import { findBrowser } from './browser.mts';

/** Runs a command of the project; what it printed appears in one piece when it ends. */
function run(name: string, command: string, env: Record<string, string> = {}): Promise<boolean> {
  const start = Date.now();
  const child = spawn(command, { shell: true, env: { ...process.env, ...env } });
  const printed: Buffer[] = [];
  child.stdout.on('data', (part: Buffer) => printed.push(part));
  child.stderr.on('data', (part: Buffer) => printed.push(part));
  return new Promise((done) => {
    child.on('close', (code) => {
      const seconds = ((Date.now() - start) / 1000).toFixed(1);
      console.log(`\n--- ${name}: ${code === 0 ? 'ok' : 'FAILED'} (${seconds} s)`);
      process.stdout.write(Buffer.concat(printed));
      done(code === 0);
    });
  });
}

/** All journeys side by side in one browser. Only a file that is run by itself takes pictures. */
async function journeys(): Promise<boolean> {
  const browser = await chromium.launchServer({ executablePath: await findBrowser() });
  const env = { BROWSER: browser.wsEndpoint(), PICTURES: 'none' };
  const ok = await run('journeys', 'node --import tsx --test journeys/*.e2e.ts', env);
  await browser.close();
  return ok;
}

/** Tests the bundles of both systems, one after the other: the journeys run at the same time and take longer. */
async function phones(): Promise<boolean> {
  if (!(await run('phone export', 'npm run -s export:phone -- --platform ios'))) return false;
  const tests = 'node --import tsx --test phone/*.e2e.ts';
  const android = await run('Android', tests);
  return (await run('iPhone', tests, { SYSTEM: 'ios' })) && android;
}

/** Tests the exported app in a browser and on phones at the same time, because both mostly wait. */
async function roads(): Promise<boolean> {
  const exported = await run('web export', 'npm run -s export:web');
  const ended = await Promise.all([exported && journeys(), phones()]);
  return ended.every(Boolean);
}

const results = await Promise.all([
  run('format and lint', 'biome check --error-on-warnings'),
  run('types', 'tsc --noEmit'),
  run('sandbox', 'node --import tsx --test sandbox/*.test.ts'),
  run('components', 'vitest run').then(async (ok) => (await roads()) && ok),
]);
process.exit(results.every(Boolean) ? 0 : 1);
