import { useEffect, useEffectEvent } from 'react';
import type { EventDetails, LayoutNode } from '@/core/layout';
import { writePath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { renderNode } from '@/sdui/core/renderNode';

export interface ShareOrdersProps {
  /** One node for each inner tab: first the open orders, then the finished ones. */
  bodyData?: readonly LayoutNode[];
  eventDetails?: EventDetails;
  /** Index of the tab that this page belongs to. */
  index?: number;
}

/** The orders for Indian shares, as a tab of their home. */
export const ShareOrders = widget<ShareOrdersProps>(
  'IeOrderHistory',
  {},
  ({ bodyData = [], eventDetails, index = 5 }) => {
    const place = useStore(
      (_, entry) => Number(entry(`nestedSelectedTabData.${index}.selectedNestedIndex`)) || 0,
    );
    const tell = useEffectEvent(() => {
      const hasType = eventDetails?.event_properties?.order_type !== undefined;
      const type = place === 0 ? 'open' : 'closed';
      if (eventDetails)
        logEvent(hasType ? writePath(eventDetails, 'event_properties.order_type.value', type) : eventDetails);
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: each tab is told
    useEffect(() => tell(), [place, eventDetails]);
    return renderNode(bodyData[place], place);
  },
);
