import { useState } from 'react';
import { View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

export interface SortOption {
  label: string;
  eventDetailsClicked?: EventDetails;
  /** Parameters for the query of the list, such as `sortKey`. */
  queryDetails?: AnyRecord;
}

export interface HeaderFilterProps {
  title?: string;
  intialFilterStructure: { options?: readonly SortOption[] };
  handleHeaderFilterChange?: (queryDetails: AnyRecord) => unknown;
}

/** The heading of a list, with a button that switches to the next order. The server does the sorting. */
export const HeaderFilter = widget<HeaderFilterProps>(
  'HeaderFilter',
  { required: ['intialFilterStructure'] },
  ({ title, intialFilterStructure: { options = [] }, handleHeaderFilterChange }) => {
    const [place, setPlace] = useState(0);
    const current = options[place % options.length];
    const step = () => {
      const next = (place + 1) % options.length;
      setPlace(next);
      logEvent(options[next]?.eventDetailsClicked);
      handleHeaderFilterChange?.(options[next]?.queryDetails ?? {});
    };
    return (
      <View
        style={{
          flexDirection: 'row',
          justifyContent: 'space-between',
          alignItems: 'center',
          gap: 12,
          minHeight: 44,
          marginBottom: 8,
        }}
      >
        <Text variant="header4" weight={700} numberOfLines={2} flexShrink={1}>
          {title}
        </Text>
        {current && (
          <Card
            color="black15"
            radius="12b"
            px="xs"
            height={36}
            hitSlop={4}
            flexDirection="row"
            alignItems="center"
            gap={6}
            accessibilityLabel={current.label ? `Sorted by ${current.label}` : 'Change the order'}
            onClick={step}
          >
            <Text variant="value4" weight={700} color="blue01">
              {current.label}
            </Text>
            <Icon name="sort_blue" size="xxs" />
          </Card>
        )}
      </View>
    );
  },
);
