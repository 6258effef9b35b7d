import { Fragment, type ReactNode } from 'react';

/** Draws what has no name that is sure to be its own, as the steps of a refund: each is known by its place. */
export const inOrder = <T,>(list: readonly T[], draw: (item: T, place: number) => ReactNode) =>
  list.map((item, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: that is what this is for
    <Fragment key={place}>{draw(item, place)}</Fragment>
  ));
