import { clamp } from 'react-native-reanimated';

/** Where the parts of a `HomeBottomSheet` are, in pixels from where they lie at first. */
export interface Places {
  /** From 0 to minus its travel, where the sheet covers the upper part of the page. */
  sheet: number;
  /** How far the content is scrolled, as a negative number. */
  content: number;
  /** How far the page has been pulled down for fresh content. */
  pull: number;
}

/** If the page is pulled by this many pixels, it refreshes when the user lets go. */
export const ENOUGH = 100;
const FARTHEST = 200;

/** A drag of the content: it scrolls that, moves the sheet or pulls the page, and may go from one to the other. */
export interface Drag {
  from: Places;
  /** The parts of the drag that have moved the sheet, and that have scrolled the content. */
  spentOnSheet: number;
  spentOnContent: number;
  mayPull: boolean;
  isPulling: boolean;
  mayScroll: boolean;
}

export function beginDrag(from: Places, travel: number, mayRefresh: boolean): Drag {
  'worklet';
  return {
    from,
    spentOnSheet: 0,
    spentOnContent: 0,
    mayPull: mayRefresh && from.sheet === 0 && from.content === 0,
    isPulling: false,
    mayScroll: from.sheet === -travel,
  };
}

export const pulledTo = (from: number, way: number) => {
  'worklet';
  return clamp(from + way, 0, FARTHEST);
};

/** The places of the parts when a drag has moved down by `way` pixels. */
export function followDrag(drag: Drag, way: number, now: Places, travel: number): [Drag, Places] {
  'worklet';
  let { mayPull, isPulling, spentOnSheet, spentOnContent } = drag;
  let { sheet, content, pull } = now;
  if (mayPull) {
    pull = pulledTo(drag.from.pull, way);
    isPulling = true;
  }
  if (!isPulling || pull === 0) {
    if (drag.mayScroll && sheet === -travel && (content !== 0 || way < 0)) {
      content = Math.min(0, drag.from.content + way - spentOnContent);
      // the content is at its start again: from here on the sheet moves
      if (content === 0) spentOnSheet = way;
    } else {
      const next = drag.from.sheet + way - spentOnSheet;
      if (next < 0) mayPull = false;
      sheet = clamp(next, -travel, 0);
      spentOnContent = way;
    }
  }
  return [
    { ...drag, mayPull, isPulling, spentOnSheet, spentOnContent },
    { sheet, content, pull },
  ];
}

/** Where a released sheet comes to rest, and how many milliseconds that takes: `longest` from half way. */
export function settle(sheet: number, travel: number, isThrownUp: boolean, longest: number) {
  'worklet';
  const half = travel / 2;
  const isRaised = sheet <= -half || isThrownUp;
  const left = isRaised ? sheet + travel : -sheet;
  return { to: isRaised ? -travel : 0, duration: half ? longest * Math.min(1, left / half) : 0 };
}
