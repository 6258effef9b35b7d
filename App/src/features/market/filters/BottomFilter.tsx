import { type RefObject, useEffect, useEffectEvent } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { Dropdown } from '@/design-system/fields/Dropdown';
import { widget } from '@/design-system/frame/widget';
import { chooseOrder, clearOrder, type Orders, offerOrders, useSortChoice } from './sortChoice';

export interface BottomFilterProps {
  title: string;
  intialFilterStructure: Orders;
  eventDetailsClicked?: EventDetails;
  eventDetailsApplied?: EventDetails;
  eventDetailsCleared?: EventDetails;
  handleBottomFilterChange?: () => unknown;
  /** Pixels above the lower edge of the list. */
  bottom?: number;
  /** Marks the filter for a screen of tabs, which draws it above its pages instead of inside one. */
  isAbsoluteFilter?: true;
  /** Scroll view of the surrounding page. It returns to the top when the user changes the order. */
  scrollRef?: RefObject<ScrollView | null>;
}

/** A button that floats over a list, and sorts the rows that are loaded. */
export const BottomFilter = widget<BottomFilterProps>(
  'DropDownFilter',
  { required: ['title', 'intialFilterStructure'] },
  ({ title, intialFilterStructure: orders, bottom = 20, scrollRef, ...props }) => {
    const { chosen } = useSortChoice();
    const offer = useEffectEvent(() => offerOrders(orders));
    useEffect(() => offer(), []);

    const tell = () => {
      scrollRef?.current?.scrollTo({ y: 0, animated: true });
      props.handleBottomFilterChange?.();
    };
    return (
      <View style={[styles.place, { bottom }]}>
        <Dropdown
          isPill
          label={title}
          optionsTitle={title}
          options={orders.options}
          defaultSelected={orders.default}
          selected={chosen}
          onPillClick={(isOpen) => isOpen && logEvent(props.eventDetailsClicked)}
          onSelect={(value) => {
            chooseOrder(orders, String(value), props.eventDetailsApplied);
            tell();
          }}
          onClear={() => {
            clearOrder(props.eventDetailsCleared);
            tell();
          }}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
