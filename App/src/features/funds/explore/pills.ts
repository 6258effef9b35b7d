import type { DataHook, LayoutNode } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { choosePill, type Pill, usePills, usePillTitle } from '@/features/shared/assets/pills';

// The chosen pill is kept with the investor alone: the analysis of the user's coins has pills of its own.

function choose(pill: Pill) {
  choosePill('mfHome', pill);
  setEntries({ selectedCap: pill.id });
  logEvent(pill.eventDetails);
}
const press = ({ attributes }: LayoutNode) => choose((attributes?.actions?.onClick?.params ?? {}) as Pill);

/** The pills that choose which funds are listed, or the button that leads on with the chosen one. */
export const useFundPills: DataHook = (node) => {
  const chosenId = useStore((_, entry) => String(entry('selectedCap') ?? 'large_cap'));
  return usePills(node, { keeper: 'mfHome', chosenId, begin: choose, press });
};

/** The title above the funds, which names the chosen kind. */
export const useFundListTitle: DataHook = (node) => usePillTitle(node, 'mfHome');
