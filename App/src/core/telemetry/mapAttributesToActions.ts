import type { NodeAttributes } from '@/core/layout';
import { own } from '@/core/records';

/** The attributes with an action's event told in the words of the override that `key` names. */
export function mapAttributesToActions(
  target: NodeAttributes,
  overrides: Readonly<Record<string, NodeAttributes>>,
  key: string,
  actionName: string,
): NodeAttributes {
  const action = own(target.actions ?? {}, actionName);
  const details = action?.params?.eventDetails;
  const override = own(own(overrides, key)?.actions ?? {}, actionName)?.params?.eventDetails;
  if (!action || !details || !override) return target;
  const eventDetails = {
    ...details,
    event_properties: laidOver(details.event_properties, override.event_properties),
    user_properties: laidOver(details.user_properties, override.user_properties),
  };
  const changed = { ...action, params: { ...action.params, eventDetails } };
  return { ...target, actions: { ...target.actions, [actionName]: changed } };
}

/** Changes the entries that are there and adds none. */
const laidOver = <T extends object>(entries?: Record<string, T>, over: Record<string, T> = {}) =>
  entries &&
  Object.fromEntries(
    Object.entries(entries).map(([name, entry]) => [name, { ...entry, ...own(over, name) }]),
  );
