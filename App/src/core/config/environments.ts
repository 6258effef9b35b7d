import { addressesAt, build, type Settings } from './build';

const production = { ...build, APP_BUILD_IN_MODE: 'RELEASE', DIGIO_ENV: 'production' };
const test = { ...build, APP_BUILD_IN_MODE: 'STAGE', DIGIO_ENV: 'sandbox' };

/** The backends that one combined build can be pointed at. Keys and account ids are those of the build. */
export const environments: Readonly<Record<string, Settings>> = {
  release: { ...production, ...addressesAt('https://api.orvanta.example') },
  onebox: { ...production, ...addressesAt('https://api-1box.orvanta.example') },
  uat: { ...test, ...addressesAt('https://api-uat.orvanta.example') },
  stage: { ...test, ...addressesAt('https://api-stage.orvanta.example') },
};
