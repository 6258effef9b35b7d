import type { ScrollViewProps } from 'react-native';

/** Spread onto a view that scrolls: a mouse, which cannot swipe, drags its content. A phone has no mouse. */
export const mouseDrag: ScrollViewProps = {};

/** Whether a mouse holds something that it can drag. */
export const isDragging = () => false;

/** Stops the click that follows when a mouse has dragged something: it must not press the button under it. */
export const swallowClick = () => {};
