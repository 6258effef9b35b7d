let latest = Number.NEGATIVE_INFINITY;

/** Tells that the user sees something else than before: another screen, or one that a sheet had covered. */
export function comesToFront() {
  latest = performance.now();
}

/** When that has happened last, as `performance.now` tells it. */
export const lastInFront = () => latest;
