import { calculatedENV } from '@/core/config/settings';
import type { LayoutNode } from '@/core/layout';
import { navigationRef } from '@/core/navigation/navigation';
import { isRecord, own } from '@/core/records';
import { recordCustomEvent } from '@/core/telemetry/monitoring';
import { nodeSpecs } from './nodeSpecs';

/** Tells monitoring that a widget of a layout is missing from the screen. */
export function reportNode(node: LayoutNode, details?: { message?: unknown; faultyKey?: string }) {
  const name = node.componentIdentifier ?? node.type ?? 'NA';
  const message = details?.message ?? `You didn't pass required props in ${node.type?.toUpperCase()}`;
  recordCustomEvent('UIComponentRemoved', name, {
    environment: calculatedENV('OV_CLIENT_API_URL'),
    faultyKey: 'NA',
    page: navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined,
    componentIdentifier: name,
    ...details,
    message: String(message),
  });
}

const isNumeric = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && !Number.isNaN(Number(value)));

function carries(node: LayoutNode, property: string, kind: string): boolean {
  const attributes = node.attributes ?? {};
  const value = Object.hasOwn(attributes, property) ? attributes[property] : undefined;
  if (property === 'children' && (value || node.subComponents?.length)) return true;
  if (kind === 'function') return !!own(attributes.actions ?? {}, property)?.name;
  if (kind === 'children') return !!value;
  if (kind === 'number') return isNumeric(value);
  if (kind === 'string') return typeof value === 'string' || typeof value === 'number';
  return value !== undefined && typeof value === kind;
}

/** Whether a fetched node has all that its widget needs. The first thing that it lacks is reported. */
export function checkCompValidity(node: unknown): node is LayoutNode {
  if (!isRecord(node)) return false;
  const spec = own(nodeSpecs, node.type);
  const lacks = spec?.split(' ').find((entry) => {
    const [property = '', kind = 'string'] = entry.split(':');
    return !carries(node, property, kind);
  });
  if (lacks) reportNode(node, { faultyKey: lacks.split(':')[0] });
  return !lacks;
}
