import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { SYSTEM } from './native.mjs';

// after an update of packages, these settings of Babel and Metro may be without effect, and the app would only be slower
test('in the bundle the widgets are compiled, and covered screens can rest', () => {
  const folder = join(
    import.meta.dirname,
    '..',
    process.env.PHONE ?? 'dist/phone',
    '_expo/static/js',
    SYSTEM,
  );
  const bundle = readFileSync(join(folder, readdirSync(folder)[0]!), 'utf8');
  const compiled = bundle.match(/"use memo";\s+_s\d*\(\);\s+var \$ = .*"react\/compiler-runtime"/g) ?? [];
  assert.ok(compiled.length > 100, `${compiled.length} compiled widgets`);
  assert.ok(!bundle.includes('"node_modules/react-freeze/'), 'the package react-freeze is not replaced');
});
