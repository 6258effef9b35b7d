import { useState } from 'react';

/** The open tab, and the open one of the tabs inside each tab. The layout may set both anew at any time. */
export function useTabSelection(tabIndex = 0, nestedIndex?: number) {
  const [asked, setAsked] = useState({ tabIndex, nestedIndex });
  const [selected, select] = useState(tabIndex);
  const [nested, setNested] = useState<Readonly<Record<number, number>>>({ [tabIndex]: nestedIndex ?? 0 });
  if (tabIndex !== asked.tabIndex || nestedIndex !== asked.nestedIndex) {
    setAsked({ tabIndex, nestedIndex });
    const open = tabIndex === asked.tabIndex ? selected : tabIndex;
    select(open);
    // a layout that only repeats the user's own choice does not reset the nested tabs
    if (open !== selected || nestedIndex !== asked.nestedIndex) {
      if (nestedIndex !== undefined) setNested({ ...nested, [open]: nestedIndex });
      else if (asked.nestedIndex !== undefined) setNested({});
    }
  }
  return {
    selected,
    select,
    nestedSelected: nested[selected] ?? 0,
    selectNested: (index: number) => setNested({ ...nested, [selected]: index }),
  };
}
