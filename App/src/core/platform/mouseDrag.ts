import type { ScrollViewProps } from 'react-native';

/** Spread onto a view that scrolls: a mouse, which cannot swipe, drags its content. A phone has no mouse. */
export const mouseDrag: ScrollViewProps = {};

/** Stops the click that follows when a mouse has dragged something: it must not press the button under it. */
export const swallowClick = () => {};
