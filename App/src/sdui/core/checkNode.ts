import { calculatedENV } from '@/core/config/settings';
import type { LayoutNode } from '@/core/layout';
import { navigationRef } from '@/core/navigation/navigation';
import { isRecord, own } from '@/core/records';
import { recordCustomEvent } from '@/core/telemetry/monitoring';
import type { Kind } from '@/design-system/frame/kinds';
import { findFrame } from '@/sdui/kit/registries';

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

const isGiven = (value: unknown) => value !== undefined && value !== null;
const isKind: Record<Exclude<Kind, 'function' | 'any'>, (value: unknown) => boolean> = {
  text: (value) => typeof value === 'string' || typeof value === 'number',
  number: (value) => typeof value === 'number' || (typeof value === 'string' && !Number.isNaN(Number(value))),
  boolean: (value) => typeof value === 'boolean',
  object: (value) => typeof value === 'object',
};

function carries({ attributes = {}, subComponents }: LayoutNode, property: string, kind?: Kind): boolean {
  if (kind === 'any') return true;
  if (property === 'children')
    return !!subComponents?.length || isGiven(attributes.text ?? attributes.children);
  const isBound = !!own(attributes.actions ?? {}, property)?.name;
  if (kind === 'function') return isBound;
  const value = own(attributes, property);
  return kind ? isKind[kind](value) : isBound || isGiven(value);
}

/** Whether a fetched node has all that its widget needs. The first thing that it lacks is reported. */
export function checkCompValidity(node: unknown): node is LayoutNode {
  if (!isRecord(node)) return false;
  const { required = [], fetched = {}, checkWhileLoading = true } = findFrame(node.type) ?? {};
  if (!checkWhileLoading && (node as LayoutNode).attributes?.isLoading === true) return true;
  const lacking = [...new Set([...required, ...Object.keys(fetched)])].find(
    (property) => !carries(node, property, fetched[property]),
  );
  if (lacking) reportNode(node, { faultyKey: lacking });
  return !lacking;
}
