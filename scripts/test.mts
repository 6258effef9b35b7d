import { spawn } from 'node:child_process';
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

async function journeys(): Promise<boolean> {
  const [exported, CHROMIUM] = await Promise.all([run('web export', 'npm run -s export:web'), findBrowser()]);
  return exported && run('journeys', 'node --import tsx --test journeys/*.e2e.ts', { CHROMIUM });
}

const results = await Promise.all([
  run('format and lint', 'biome check --error-on-warnings'),
  run('types', 'tsc --noEmit'),
  run('sandbox', 'node --import tsx --test sandbox/*.test.ts'),
  run('components', 'vitest run').then(async (ok) => (await journeys()) && ok),
]);
process.exit(results.every(Boolean) ? 0 : 1);
