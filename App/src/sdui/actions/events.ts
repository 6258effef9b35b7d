import type { Action, EventDetails, Json } from '@/core/layout';
import { readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { reportedValue } from '@/sdui/kit/actionValues';

/** Logs the layout's event, with what the widget says of it. */
export const handleEvent: Action = ({ params }, reported) => {
  const event = params.eventDetails;
  if (event) logEvent({ ...event, ...(readPath(reported, 'eventDetails') as EventDetails | undefined) });
};

/** Logs the choice of a pill with its value. */
export const handleAssetPillClick: Action = ({ params }, reported) => {
  const event = params.eventDetails;
  const value = reportedValue(reported);
  if (!event || !value) return;
  const chosen = { value: value as Json, type: 'all' };
  logEvent({ ...event, event_properties: { ...event.event_properties, value: chosen } });
};
