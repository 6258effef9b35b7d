/*
 * Runs both event actions directly and compares the name and properties that reach the recorded
 * analytics. A field that the widget reports wins over the layout's own, and without an event or a
 * usable pill value nothing is logged.
 */
import { expect, test } from 'vitest';
import { recorded } from '@/core/platform/vendors/recorded';
import { handleAssetPillClick, handleEvent } from './events';

const eventDetails = { component_name: 'Card', event_name: 'Pressed' };
const card = { params: { eventDetails } };

test.each([
  [handleEvent, card, undefined, 'Card Pressed', {}],
  [handleEvent, card, { eventDetails: { event_name: 'Swiped' } }, 'Card Swiped', {}],
  [handleEvent, { params: {} }, { eventDetails }, undefined, undefined],
  [handleAssetPillClick, card, '1Y', 'Card Pressed', { value: '1Y' }],
  [handleAssetPillClick, card, { nativeEvent: {} }, undefined, undefined],
])('%o of %j with %j logs "%s"', (action, descriptor, reported, name, properties) => {
  const before = recorded('analytics').length;
  action(descriptor, reported);
  // Earlier rows may have left records, so only those past `before` count. With no new one,
  // `event` is undefined and both fields compare as undefined.
  const [event] = recorded('analytics').slice(before);
  expect([event?.args[1], event?.args[2]]).toEqual([name, properties]);
});
