import type { ScrollViewProps } from 'react-native';

/** Milliseconds by which a row that was let go runs on at its last speed. */
const THROW = 150;

export function swallowClick() {
  const stop = (event: Event) => event.stopPropagation();
  document.addEventListener('click', stop, true);
  setTimeout(() => document.removeEventListener('click', stop, true));
}

let isHeld = false;

function hold(start: MouseEvent & { currentTarget: HTMLElement }) {
  // of rows inside rows the innermost one moves
  if (start.button !== 0 || isHeld) return;
  isHeld = true;
  const row = start.currentTarget;
  const isPaged = getComputedStyle(row).scrollSnapType !== 'none';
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
  const letGo = () => {
    isHeld = false;
    document.removeEventListener('mousemove', move);
    document.removeEventListener('dragstart', prevent);
    if (!isMoved) return;
    swallowClick();
    const rest = (place: number, page: number) => (isPaged ? Math.round(place / page) * page : place);
    row.scroll({
      left: rest(row.scrollLeft + speed.x * THROW, row.clientWidth),
      top: rest(row.scrollTop + speed.y * THROW, row.clientHeight),
      behavior: 'smooth',
    });
    // pages snap again once it stands still: sooner they would jump
    setTimeout(() => {
      row.style.scrollSnapType = '';
    }, 500);
  };
  document.addEventListener('mousemove', move);
  document.addEventListener('dragstart', prevent);
  document.addEventListener('mouseup', letGo, { once: true });
}

/** The browser would carry pictures and links away. */
const prevent = (event: Event) => event.preventDefault();

export const mouseDrag = { onMouseDown: hold } as ScrollViewProps;
