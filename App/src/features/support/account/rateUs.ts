import { openStorePage } from '@/core/platform/appStore';
import { logService } from '@/core/telemetry/log';

/** Leads to the app's page in its store, where the user can rate it. */
export function rateUs() {
  logService({ name: 'Profile Card Clicked', allProperties: { title: 'Rate Us' } });
  return openStorePage();
}
