import type { ActionDescriptor, EventDetails, Json } from '@/core/layout';
import { readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { reportedValue } from '@/sdui/kit/actionValues';

/** Logs the layout's event, with what the widget says of it. */
export function handleEvent({ params }: ActionDescriptor, reported?: unknown) {
  const event = params?.eventDetails;
  if (event) logEvent({ ...event, ...(readPath(reported, 'eventDetails') as EventDetails | undefined) });
}

/** Logs the choice of a pill with its value. */
export function handleAssetPillClick({ params }: ActionDescriptor, reported?: unknown) {
  const event = params?.eventDetails;
  const value = reportedValue(reported);
  if (!event || !value) return;
  const chosen = { value: value as Json, type: 'all' };
  logEvent({ ...event, event_properties: { ...event.event_properties, value: chosen } });
}
