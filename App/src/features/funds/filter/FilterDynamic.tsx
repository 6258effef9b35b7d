/*
 * Shows the button that opens the fund filters, and the bottom sheet in which the server's filter
 * page is edited. Opening copies the applied filter into the one being edited; the boxes on the
 * page then change only that copy. Apply makes the copy the applied filter, while closing in any
 * other way discards it. The stages live in the store entries managed by `fundFilter`, and this
 * component itself keeps only whether the sheet is open.
 */
import { type RefObject, useState } from 'react';
import {
  type ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { type EventDetails, type LayoutNode, withAttributes } from '@/core/layout';
import { own, readPath } from '@/core/records';
import { logEvent, logRecord } from '@/core/telemetry/log';
import { FETCH_MUTUAL_FUND_MARKET_FILTER } from '@/data/catalogue/funds';
import { useStore } from '@/data/store/useStore';
import { Dot } from '@/design-system/basics/Dot';
import { Pills } from '@/design-system/basics/Pills';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { APPLIED, apply, beginEditing, clearEdited, giveUp, isEmpty } from './fundFilter';

export interface FilterDynamicProps {
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
  eventDetailsClicked?: EventDetails;
  /** Marks the filter for a screen with tabs, which then draws it over its list. */
  isAbsoluteFilter?: true;
  /** The scroll view of the page around. It returns to its top when a filter is applied. */
  scrollRef?: RefObject<ScrollView | null>;
}

/** Opens the filters of the fund market. A dot tells that some are applied. */
export const FilterDynamic = widget<FilterDynamicProps>(
  'FilterDynamic',
  {},
  ({ title = 'Filters', containerStyle, eventDetailsClicked, isAbsoluteFilter, scrollRef }) => {
    const [isOpen, setOpen] = useState(false);
    // Reads the applied filter, not the edited one, so the dot does not change while the user
    // ticks or clears boxes.
    const isFiltered = useStore((_, entry) => !isEmpty(entry(APPLIED)));
    const open = () => {
      // Must run before the user can tick anything, since it overwrites the edited selection with
      // the applied one.
      beginEditing();
      setOpen(true);
      logEvent(eventDetailsClicked);
    };
    // Serves both the sheet's own closing and the page's back and cancel buttons. The applied
    // filter stays as it was.
    const close = () => {
      giveUp();
      setOpen(false);
    };
    return (
      <View style={[isAbsoluteFilter && styles.place, containerStyle]}>
        <Pills
          label={title}
          variant="primary"
          size="lg"
          icon="bottom_arrow_white"
          iconPosition="right"
          iconSize="xxxs"
          rendererNearIcon={() => (
            <Dot isVisible={isFiltered} color="market_down" width={8} height={8} {...corner} />
          )}
          onClick={open}
        />
        <BottomSheet isVisible={isOpen} onClose={close} removePadding accessibilityLabel={title}>
          <Filters
            onClose={close}
            onApply={() => {
              // Closes with `setOpen` rather than `close`, which would log a cancel and empty the
              // edited selection.
              apply();
              setOpen(false);
              scrollRef?.current?.scrollTo({ y: 0, animated: true });
            }}
          />
        </BottomSheet>
      </View>
    );
  },
);
/**
 * Negative offsets let the dot stick out 6 points beyond the top right corner. The widget reads
 * this constant only when it renders, so it may be declared below it.
 */
const corner = { top: -6, right: -6, bottom: '', left: '' } as const;

const request = {
  document: FETCH_MUTUAL_FUND_MARKET_FILTER,
  variables: { params: { version: 'v2' } },
  isCached: true,
};
const body = { color: 'black01', horizontalPadding: 'zero', stickyFooterIndex: 1 } as const;

/**
 * Returns a node whose onClick runs a function of the app. This replaces the server's onClick
 * completely, params included, but keeps the node's other actions.
 */
const pressed = (node: LayoutNode, run: () => void) =>
  withAttributes(node, { actions: { ...node.attributes?.actions, onClick: { name: run } } });

/** The server's page of filters. The app adds the actions of its buttons. */
function Filters({ onClose, onApply }: { onClose: () => void; onApply: () => void }) {
  const page = useServerPage(request);
  // Clears only the ticks. The list of funds keeps its filter until the user presses Apply, and
  // closing the sheet after clearing leaves that filter in force.
  const clear = () => {
    clearEdited();
    logRecord(page.answer.logServiceEvent, { assetClass: 'Mutual Funds' });
  };
  const buttons = { apply: onApply, cancel: onClose };
  // Patches are looked up by the names of nodes in the server's page, so these keys must match
  // that layout.
  const patches: Patches = {
    backIcon: (node) => pressed(node, onClose),
    clearFilter: (node) => pressed(node, clear),
    // The server decides which buttons stand here and in what order. Each is recognised by its
    // `key` attribute.
    mfFilterButtonContainer_main: (node) => ({
      ...node,
      subComponents: node.subComponents?.map((child) => {
        // A child with the key "apply" gets `onApply` and one with "cancel" gets `onClose`; any
        // other child passes through unchanged.
        const run = own(buttons, readPath(child, 'attributes.key'));
        return run ? pressed(child, run) : child;
      }),
    }),
  };
  // The page takes four fifths of the window, for example 640 of 800 points, and follows the
  // window when its size changes.
  return (
    <View style={{ height: 0.8 * useWindowDimensions().height }}>
      <PageView page={page} patches={patches} body={body} isPart />
    </View>
  );
}

/**
 * The strip spans the full width to centre the button. With `box-none` it takes no touches itself,
 * so the list beneath can still be used beside the button.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: 20,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
