import type { ScrollViewProps } from 'react-native';

/** After a drag, the row runs on as far as it moves in so many milliseconds at its last speed. */
const THROW = 150;
/** Milliseconds after which a mouse that has not moved has stopped. */
const STOPPED = 50;

export function swallowClick() {
  const stop = (event: Event) => event.stopPropagation();
  document.addEventListener('click', stop, true);
  setTimeout(() => document.removeEventListener('click', stop, true));
}

let isHeld = false;
export const isDragging = () => isHeld;
/** How each row snaps, because its style says "none" while it is dragged, and the timer that restores the style. */
const rows = new WeakMap<HTMLElement, { snap: string; settling?: ReturnType<typeof setTimeout> }>();

function hold(start: MouseEvent & { currentTarget: HTMLElement }) {
  // when a row lies inside another one, only the inner one moves
  if (start.button !== 0 || isHeld) return;
  isHeld = true;
  const row = start.currentTarget;
  const known = rows.get(row) ?? { snap: getComputedStyle(row).scrollSnapType };
  rows.set(row, known);
  clearTimeout(known.settling);
  const step = known.snap === 'none' ? undefined : row.firstElementChild?.firstElementChild;
  const origin = { x: start.clientX + row.scrollLeft, y: start.clientY + row.scrollTop };
  let isMoved = false;
  let last = { x: start.clientX, y: start.clientY, time: start.timeStamp };
  let speed = { x: 0, y: 0 };

  const move = ({ clientX: x, clientY: y, timeStamp: time }: MouseEvent) => {
    isMoved ||= Math.hypot(x - start.clientX, y - start.clientY) > 5;
    if (!isMoved) return;
    row.style.scrollSnapType = 'none';
    row.scroll({ left: origin.x - x, top: origin.y - y });
    const passed = Math.max(1, time - last.time);
    speed = { x: (last.x - x) / passed, y: (last.y - y) / passed };
    last = { x, y, time };
  };
  const letGo = ({ timeStamp }: MouseEvent) => {
    isHeld = false;
    document.removeEventListener('mousemove', move);
    document.removeEventListener('dragstart', prevent);
    if (!isMoved) return;
    swallowClick();
    if (timeStamp - last.time > STOPPED) speed = { x: 0, y: 0 };
    /** Where the row comes to rest. A pull by a tenth of a page is enough for the next page, as it is with a finger. */
    const rest = (place: number, pulled: number, speed: number, page = 0) => {
      const thrown = place + speed * THROW;
      if (!page) return thrown;
      const isPull = Math.abs(pulled) > page / 10 && Math.abs(pulled) < page;
      const least = isPull ? place + 0.4 * page * Math.sign(pulled) : place;
      return Math.round((pulled > 0 ? Math.max(thrown, least) : Math.min(thrown, least)) / page) * page;
    };
    row.scroll({
      left: rest(row.scrollLeft, start.clientX - last.x, speed.x, step?.clientWidth),
      top: rest(row.scrollTop, start.clientY - last.y, speed.y, step?.clientHeight),
      behavior: 'smooth',
    });
    // the row snaps again only once it stands still: sooner it would jump
    known.settling = setTimeout(() => {
      row.style.scrollSnapType = known.snap;
    }, 500);
  };
  document.addEventListener('mousemove', move);
  document.addEventListener('dragstart', prevent);
  document.addEventListener('mouseup', letGo, { once: true });
}

/** Without this, the browser would drag a picture or link out of the row. */
const prevent = (event: Event) => event.preventDefault();

export const mouseDrag = { onMouseDown: hold } as ScrollViewProps;
