import { connectionType } from '@/core/platform/network';
import { monitoringAgent } from '@/core/platform/vendors/monitoringAgent';
import type { AnyRecord } from '@/core/records';
import { attempt } from './attempt';
import { withoutSecrets } from './withoutSecrets';

/** Leaves a breadcrumb with the monitoring agent. Nobody needs to wait for it. */
export function logApiStats(name = 'apiStatsEvent', properties: Readonly<AnyRecord> = {}): void {
  const attributes = withoutSecrets(properties);
  void attempt(async () => {
    monitoringAgent.breadcrumb(name, { ...attributes, connectionType: await connectionType() });
  });
}

/** Records an event of the app's own making, such as a widget that could not be drawn. */
export function recordCustomEvent(type: string, name: string, attributes: Readonly<AnyRecord>): void {
  void attempt(() => monitoringAgent.customEvent(type, name, withoutSecrets(attributes)));
}
