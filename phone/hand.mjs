import { SCREEN } from './native.mjs';
import { isOverlay } from './overlays.mjs';

const around = ({ parent }) => (parent ? [parent, ...around(parent)] : []);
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
    // a sheet needs no scrolling: only an animation raises it, and animations are not played
    if (parents.some(isOverlay)) return;
    for (const scroller of parents.filter(scrolls)) {
      const hidden = endOf(view) - endOf(scroller);
      if (hidden > 0) move(scroller, hidden);
    }
    if (endOf(view) > keyboard.top()) complaints.add(`the keyboard covers "${name}"`);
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
    /** Scrolls down by half a screen, in the innermost list that can still move. */
    scrollOn() {
      const isInSight = (view) => Math.floor(boxOf(view)[0] / SCREEN.width) === 0;
      const views = shown().filter((view) => scrolls(view) && isInSight(view));
      for (const view of views.reverse()) if (move(view, SCREEN.height / 2)) return;
    },
  };
}
