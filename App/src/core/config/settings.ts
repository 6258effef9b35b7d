import { own } from '@/core/records';
import { build, type SettingKey } from './build';
import { environments } from './environments';

let currentENV: unknown;

/** Points a combined build at one of its environments. Start-up does so once, before the first screen. */
export function selectEnvironment(name: unknown): void {
  currentENV = name;
}

/**
 * A setting, without any blanks; empty when it is not set. Call this when you need the value, not earlier: start-up may
 * still select another environment.
 */
export function calculatedENV(key: SettingKey): string {
  const environment = build.BUILDCOMBINED === 'ENABLED' ? own(environments, currentENV) : undefined;
  return (environment ?? build)[key].replace(/\s/g, '');
}
