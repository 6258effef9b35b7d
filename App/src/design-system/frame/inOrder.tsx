import { Fragment, type ReactNode } from 'react';

/** Renders a list whose items have no unique name, such as the steps of a refund. The place of an item is its key. */
export const inOrder = <T,>(list: readonly T[], draw: (item: T, place: number) => ReactNode) =>
  list.map((item, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: that is what this is for
    <Fragment key={place}>{draw(item, place)}</Fragment>
  ));
