import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];
/** Where a Mac has them. */
const APPS = ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

/** A Chromium or Chrome of this machine, else the one that comes as a package, which is for Linux on x64. */
export async function findBrowser(): Promise<string> {
  const { CHROMIUM, PATH = '' } = process.env;
  if (CHROMIUM) return CHROMIUM;
  const places = PATH.split(delimiter).flatMap((folder: string) => NAMES.map((name) => join(folder, name)));
  const found = [...places, ...APPS].find((path) => existsSync(path));
  if (found) return found;
  if (`${process.platform} ${process.arch}` !== 'linux x64')
    throw new Error('The tests need a browser: install Chrome, or name a Chromium in CHROMIUM');
  // asked for Lambda's runtime, the package also unpacks the libraries that a bare Linux lacks
  process.env.AWS_EXECUTION_ENV ??= 'nodejs20.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  return packaged.executablePath();
}
