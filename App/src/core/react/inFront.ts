let latest = Number.NEGATIVE_INFINITY;

/** Tells that the user sees something else than before: another screen, or one that a sheet had covered. */
export function comesToFront() {
  latest = performance.now();
}

/** When that has happened last, as `performance.now` tells it. */
export const lastInFront = () => latest;

let latestForKeys = Number.NEGATIVE_INFINITY;

/**
 * Tells that keys reach something else than the user has chosen by them: the app has moved the focus, or a key is held
 * down.
 */
export function keysMayMiss() {
  latestForKeys = performance.now();
}

/** When that has happened last. */
export const lastMissForKeys = () => latestForKeys;
