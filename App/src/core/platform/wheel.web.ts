import type { View } from 'react-native';
import type { Turn } from './wheel';

export function watchWheel(view: View, turned: (turn: Turn) => boolean) {
  const element = view as unknown as HTMLElement;
  const listen = (event: WheelEvent) => {
    const { deltaX, deltaY, shiftKey } = event;
    // with the shift key some browsers turn the wheel across by themselves
    const isTurned = shiftKey && !deltaX;
    const turn = {
      x: event.clientX - element.getBoundingClientRect().left,
      across: isTurned ? deltaY : deltaX,
      down: isTurned ? 0 : deltaY,
      // browsers report a pinch as a turn with the ctrl key
      isPinch: event.ctrlKey,
    };
    if (turned(turn)) event.preventDefault();
  };
  // a passive listener, as React's are, could not keep the page still
  element.addEventListener('wheel', listen, { passive: false });
  return () => element.removeEventListener('wheel', listen);
}
