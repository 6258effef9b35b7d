/*
 * Loads the home layout for the user's id, moves the header nodes to the front and hands the
 * result to `PageView` together with a patch for the page's load event. Beside that, `useLeftTidy`
 * remembers the store entries from the first render and puts them in order again on unmount, if
 * the layout asks for it.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { device } from '@/core/platform/device';
import { isRecord } from '@/core/records';
import { GET_IE_STWT_HOME_LAYOUT } from '@/data/catalogue/stocks';
import { entries, removeEntries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { CustomViewHOC } from '@/design-system/screens/CustomViewHOC';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { EnableNotification } from './EnableNotification';

const isHeader = ({ type }: LayoutNode) => type === 'header';

const patches: Patches = {
  loadPageEvent: (node) => {
    // These properties replace those that the page sends, so a property such as `secret` in the
    // layout is not logged.
    const event_properties = { appVersion: { value: device.appVersion, type: 'all' } };
    // The details may lie on the node or in its attributes. The patched copy carries them on the
    // node.
    const eventDetails = node.eventDetails ?? node.attributes?.eventDetails;
    return isRecord(eventDetails) ? { ...node, eventDetails: { ...eventDetails, event_properties } } : node;
  },
};

/**
 * If the page asks for it, cleans up when the user leaves: its entries get back the values from before, or the defaults
 * that the page names.
 */
function useLeftTidy(nodes: readonly LayoutNode[]) {
  // `entries` is passed as the initializer, so it runs for the first render and keeps the values
  // from before this page's layout arrives.
  const [before] = useState(entries);
  // An effect event reads the newest `nodes`. The cleanup below is set up once, when the layout
  // may still be missing, and would otherwise see an empty list.
  const tidy = useEffectEvent(() => {
    const { initialState, unMount } =
      nodes.find(({ type }) => type === 'reduxInitialState')?.attributes ?? {};
    if (!isRecord(unMount) || !unMount.selfClear) return;
    const own = Object.keys(isRecord(initialState) ? initialState : {});
    // With `shared` in the store before, and `shared` and `own` in `initialState`, this finds
    // `shared`: it gets its old value back and `own` disappears.
    const found = own.filter((key) => Object.hasOwn(before, key));
    removeEntries(own);
    // The page's defaults are spread last, so they win over a value from before under the same
    // key.
    setEntries({
      ...Object.fromEntries(found.map((key) => [key, before[key]])),
      ...(isRecord(unMount.default_states) ? unMount.default_states : undefined),
    });
  });
  useEffect(() => () => tidy(), []);
}

const NONE: readonly LayoutNode[] = [];

/** The home of Indian shares. */
export function SharesHome() {
  const userId = useStore(({ authReducer }) => authReducer.ieUserID);
  const page = useServerPage({
    document: GET_IE_STWT_HOME_LAYOUT,
    variables: { params: { userId, version: 'v2' } },
    isCached: true,
  });
  const { layout } = page;
  // Their number becomes the sticky index, which fits because `shown` puts the headers first.
  const headers = (layout?.nodes ?? NONE).filter(isHeader);
  useLeftTidy(layout?.nodes ?? NONE);
  const shown = useMemo(
    () =>
      layout && {
        ...layout,
        nodes: [...layout.nodes.filter(isHeader), ...layout.nodes.filter((node) => !isHeader(node))],
      },
    [layout],
  );
  return (
    <CustomViewHOC>
      <PageView
        page={{ ...page, layout: shown }}
        patches={patches}
        body={{ shimmerType: 'crypto_home', stickyHeaderIndex: headers.length }}
      />
      <EnableNotification />
    </CustomViewHOC>
  );
}
