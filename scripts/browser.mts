import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** A Chromium or Chrome of this machine, else the one that comes as a package. */
export async function findBrowser(): Promise<string> {
  const { CHROMIUM, PATH = '' } = process.env;
  if (CHROMIUM) return CHROMIUM;
  for (const folder of PATH.split(delimiter))
    for (const name of ['chromium', 'chromium-browser', 'google-chrome', 'chrome'])
      if (existsSync(join(folder, name))) return join(folder, name);
  // asked for Lambda's runtime, the package also unpacks the libraries that a bare Linux lacks
  process.env.AWS_EXECUTION_ENV ??= 'nodejs20.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  return packaged.executablePath();
}
