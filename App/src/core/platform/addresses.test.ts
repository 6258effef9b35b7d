/*
 * Tables of addresses and file names, each with the verdict expected for it. The first sorts an
 * address into web, app or refused. The second unwraps an Android intent before the same checks,
 * so a forbidden scheme inside it is still refused. The last covers names that a server sends for
 * a file.
 */
import { expect, test } from 'vitest';
import { isAppAddress, isWebAddress, safeFileName, withoutIntent } from './addresses';

test.each([
  ['https://pay.example/a?b=upi://', 'web'],
  ['HTTP://127.0.0.1:4010', 'web'],
  ['upi://pay?pa=a@b&am=10', 'app'],
  ['tel:+9118002001100', 'app'],
  ['javascript:alert(1)//https://a.example', 'refused'],
  ['\njavascript:alert(1)', 'refused'],
  [' https://a.example', 'refused'],
  ['https:a.example', 'refused'],
  ['https://%', 'refused'],
  ['https:///etc/passwd', 'refused'],
  ['file:///data/data/app/token', 'refused'],
  ['intent://scan/#Intent;scheme=upi;package=x;end', 'refused'],
  ['/relative', 'refused'],
  [undefined, 'refused'],
])('%j is %s', (address, kind) => {
  expect(isWebAddress(address) ? 'web' : isAppAddress(address) ? 'app' : 'refused').toBe(kind);
});

test.each([
  ['intent://pay?pa=a@b&am=10#Intent;scheme=upi;package=com.example.pay;S.x=y;end', 'upi://pay?pa=a@b&am=10'],
  ['INTENT://pay?am=1#Intent;action=VIEW;scheme=phonepe;end', 'phonepe://pay?am=1'],
  ['intent://pay.example/a#Intent;scheme=https;end', 'https://pay.example/a'],
  ['intent:alert(1)#Intent;scheme=javascript;end', 'refused'],
  ['intent:///data/app/token#Intent;scheme=file;end', 'refused'],
  ['intent://pay#Intent;package=com.example.pay;end', 'refused'],
])('what %s asks for is %s', (intent, asked) => {
  // An intent without a scheme comes back unchanged, and neither check accepts "intent:".
  const address = withoutIntent(intent);
  expect(isWebAddress(address) || isAppAddress(address) ? address : 'refused').toBe(asked);
});

test.each([
  ['Statement 2024 (1).pdf', 'Statement 2024 (1).pdf'],
  ['../../databases/app.db', 'app.db'],
  ['..\\..\\app.db', 'app.db'],
  ['%2e%2e%2fapp.db', '_2e_2e_2fapp.db'],
  ['a?b#c:d.pdf', 'a_b_c_d.pdf'],
  ['..', 'download'],
  ['reports/', 'download'],
])('a file sent as %j is saved as %j', (sent, saved) => {
  // Only the part after the last slash or backslash counts, then leading dots go: ".." and
  // "reports/" both end up empty and become "download". A percent sign turns into "_", so "%2e" is
  // never decoded.
  expect(safeFileName(sent)).toBe(saved);
});
