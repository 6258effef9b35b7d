import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { findBrowser } from './browser.mts';

// those of a release, which may stand in this terminal, would lead the tests to the company's backend
delete process.env.EXPO_PUBLIC_API;
delete process.env.EXPO_PUBLIC_SETTINGS;

// found once, because the packaged one is unpacked first, and at the start, because without one the journeys cannot run
const CHROMIUM = await findBrowser().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});

const cores = availableParallelism();
const tests = { passed: 0, failed: 0 };

/** How many tests have passed or failed, from the closing lines of node's or vitest's runner. */
function countOf(end: 'pass' | 'fail', printed: string): number {
  const closing = new RegExp(`^ℹ ${end} (\\d+)|^ +Tests .*?(\\d+) ${end}ed`, 'm').exec(printed) ?? [];
  return Number(closing[1] ?? closing[2] ?? 0);
}

/** Runs a command of the project. What it printed appears only if it fails, in one piece. */
function run(command: string, env: Record<string, string> = {}): Promise<boolean> {
  const child = spawn(command, { shell: true, env: { ...process.env, NO_COLOR: '1', ...env } });
  const parts: Buffer[] = [];
  child.stdout.on('data', (part: Buffer) => parts.push(part));
  child.stderr.on('data', (part: Buffer) => parts.push(part));
  return new Promise((done) => {
    child.on('close', (code) => {
      const printed = String(Buffer.concat(parts));
      tests.passed += countOf('pass', printed);
      if (code !== 0) {
        tests.failed += countOf('fail', printed) || 1;
        console.log(`\n--- FAILED: ${command}\n${printed}`);
      }
      done(code === 0);
    });
  });
}

/**
 * Runs the tests of a folder, the longest first. Each process takes several files, because it needs a while to start.
 */
async function runFiles(folder: string, processes: number, env = {}, longest: readonly string[] = []) {
  const files = readdirSync(folder).filter((file) => file.endsWith('.e2e.ts'));
  const waiting = [...new Set([...longest, ...files])];
  const results: boolean[] = [];
  async function work() {
    for (let some = waiting.splice(0, 3); some.length; some = waiting.splice(0, 3)) {
      const imports = some.map((file) => `--import ./${folder}/${file}`);
      results.push(await run(`node --import tsx --test-reporter spec ${imports.join(' ')} --eval 0`, env));
    }
  }
  await Promise.all(Array.from({ length: Math.ceil(processes) }, work));
  return results.every(Boolean);
}

/** Says how a part of the run has ended, and when. */
async function part(name: string, ending: Promise<boolean>) {
  const isOk = await ending;
  console.log(`${isOk ? 'ok    ' : 'FAILED'} ${name.padEnd(16)} ${Math.round(performance.now() / 1000)} s`);
  return isOk;
}

const web = part('web export', run('npm run -s export:web'));
const phone = web.then(() => part('phone export', run('npm run -s export:phone -- --platform ios')));
// journeys and phones run side by side, because journeys mostly wait
const journeys = web.then(
  (isOk) => isOk && runFiles('journeys', 1.5 * cores, { CHROMIUM, PICTURES: 'none' }),
);
const phones = (SYSTEM: string) =>
  phone.then((isOk) => isOk && runFiles('phone', cores / 2, { SYSTEM }, ['gallery.e2e.ts']));

const results = await Promise.all([
  part('format and lint', run('biome check --error-on-warnings')),
  part('types', run('tsc --noEmit')),
  part('sandbox', run('node --import tsx --test --test-reporter spec sandbox/*.test.ts')),
  part('components', run('vitest run')),
  part('journeys', journeys),
  part('Android', phones('android')),
  part('iPhone', phones('ios')),
]);
console.log(`${tests.passed} passed, ${tests.failed} failed`);
process.exit(results.every(Boolean) ? 0 : 1);
