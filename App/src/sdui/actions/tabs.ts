import type { Action, EventDetails } from '@/core/layout';
import { writePath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { mergeEntry, setEntries } from '@/data/store/entries';

/** A tab inside a tab of the asset classes' home, as the container reports it. */
interface NestedTabSelection {
  selectedParentName?: string;
  selectedParentIndex?: number;
  selectedNestedName?: string;
  selectedNestedIndex?: number;
  extraParams?: { eventDetails?: EventDetails };
}
/** The choice inside an outer tab, by the index of that tab. */
type Selection = Readonly<Record<string, NestedTabSelection>>;

function selectNestedTab(selection: Selection = {}, homeTab?: string) {
  const { selectedNestedName, extraParams } = Object.values(selection)[0] ?? {};
  const event = extraParams?.eventDetails;
  if (event) logEvent({ ...event, component_name: `${selectedNestedName} Tab` });
  mergeEntry('nestedSelectedTabData', selection);
  if (homeTab) setEntries({ assetHomeSelectedTab: homeTab });
}

export const handleTabularNestedTabClick: Action = (_, reported) =>
  selectNestedTab(reported as Selection | undefined);

export interface TabParams {
  assetHomeSelectedTab?: string;
  /** A whole selection, or with `isNestedTab` only the choice inside one outer tab. */
  nestedSelectedTabData?: Selection & NestedTabSelection;
  selectedNestedNames?: readonly string[];
}

/** Opens a tab inside the home. For nested tabs, the index that the widget reports wins over the one in the layout. */
export function replaceTab(
  { assetHomeSelectedTab, nestedSelectedTabData, selectedNestedNames = [] }: TabParams,
  isNestedTab: boolean,
  place: unknown,
) {
  if (!isNestedTab) return selectNestedTab(nestedSelectedTabData, assetHomeSelectedTab);
  const chosen = typeof place === 'number' && {
    selectedNestedIndex: place,
    selectedNestedName: selectedNestedNames[place],
  };
  const tab: NestedTabSelection = { ...nestedSelectedTabData, ...chosen };
  selectNestedTab({ [String(tab.selectedParentIndex)]: tab }, assetHomeSelectedTab);
}

interface Switch {
  name?: string;
  extraParams?: { eventDetails?: EventDetails; tabNameKey?: string };
}
export const handleAssetHomeTabularSwitch: Action = (_, reported) => {
  const { name, extraParams = {} } = (reported ?? {}) as Switch;
  const { eventDetails, tabNameKey } = extraParams;
  const component_name = name === 'ASSETHOME' ? 'EXPLORE' : `${name} Tab`;
  if (eventDetails)
    logEvent(tabNameKey ? writePath(eventDetails, tabNameKey, name) : { ...eventDetails, component_name });
  setEntries({
    assetHomeSelectedTab: name,
    assetHomeSelectedTabParams: undefined,
    nestedSelectedTabData: undefined,
  });
};

/** Opens the tab that the layout names. The value that the container reports does not count. */
export const onDynamicTabChange: Action<{ currentIndex?: number }> = ({ params }) => {
  setEntries({ dynamicTabCurrentIndex: params.currentIndex ?? 1 });
  logEvent(params.eventDetails);
};

export const handleTabularOnRefresh = () => setEntries({ tabularScreenOnRefreshLoading: true });
