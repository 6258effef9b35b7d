import { useRef } from 'react';

/** A page that is closer to its place than this, as a share of its size, counts as still. */
const RESTING = 0.01;

/** For a pager's `onScroll`: tells when pages begin to move, and which one has come to rest. */
export function useMoving(changed: (isMoving: boolean, page: number) => void) {
  const isMoving = useRef(false);
  return (place: number) => {
    const page = Math.round(place);
    const moves = Math.abs(place - page) > RESTING;
    if (moves === isMoving.current) return;
    isMoving.current = moves;
    changed(moves, page);
  };
}
