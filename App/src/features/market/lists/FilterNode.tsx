import type { AnyRecord } from '@/core/records';
import { findComponent } from '@/sdui/kit/registries';

interface FilterNodeProps {
  filter?: { type?: string; isFilter?: boolean };
  /** The type of a filter that names none. */
  usual: string;
  handleHeaderFilterChange?: (details: AnyRecord) => void;
}

/** The filter that a category brings, if any. */
export function FilterNode({ filter, usual, ...handlers }: FilterNodeProps) {
  const Filter = findComponent(filter?.type ?? usual);
  return filter?.isFilter && Filter ? <Filter {...filter} {...handlers} /> : null;
}
