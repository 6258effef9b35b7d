import { SCREEN } from './native.mjs';
import { isOverlay } from './overlays.mjs';

/** What holds a view, up to the sheet in which it lies, or the whole screen. */
const around = ({ parent }) => {
  if (!parent) return [];
  return isOverlay(parent) ? [parent] : [parent, ...around(parent)];
};
const scrolls = ({ name, props }) => name === 'RCTScrollView' && !props.horizontal;

/** What the user does with a finger. */
export function createHand({ tell, pass, shown, boxOf, offsetOf, scroll, keyboard, complaints }) {
  const endOf = (view) => {
    const [, top, , height] = boxOf(view);
    return top + height;
  };
  const move = (view, way) => scroll(view, 0, offsetOf(view).y + way);

  /** Scrolls a view into sight if it lies further down. */
  function reach(view, name) {
    const parents = around(view);
    for (const scroller of parents.filter(scrolls)) {
      const hidden = endOf(view) - endOf(scroller);
      if (hidden > 1 && scroller.props.scrollEnabled === false)
        complaints.add(`"${name}" lies below the end of what cannot be scrolled`);
      if (hidden > 0) move(scroller, hidden);
    }
    // a sheet lies below the screen: only an animation raises it, and animations are not played
    if (!parents.some(isOverlay) && keyboard.covers(endOf(view)))
      complaints.add(`the keyboard covers "${name}"`);
  }
  return {
    press(view, name) {
      reach(view, name);
      // lets a second pass, so that two presses are no double tap
      pass(1000);
      const touch = { identifier: 0, target: view.tag, pageX: 1, pageY: 1, timestamp: Date.now() };
      tell(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
      tell(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    },
    /** Pulls the next page of a pager over the middle, and lets go. False: there is none. */
    turn(view) {
      const pager = around(view).find(({ props }) => props.pagingEnabled);
      return scroll(pager, offsetOf(pager).x + 0.6 * boxOf(pager)[2], 0);
    },
    /** Scrolls down by half a screen, in the innermost list that can still move. */
    scrollOn() {
      const isInSight = (view) => Math.floor(boxOf(view)[0] / SCREEN.width) === 0;
      const views = shown().filter((view) => scrolls(view) && isInSight(view));
      for (const view of views.reverse()) if (move(view, SCREEN.height / 2)) return;
    },
  };
}
