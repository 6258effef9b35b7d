import type { ScrollViewProps } from 'react-native';

/** Spread onto a view that scrolls: a mouse, which cannot swipe, drags its content. A phone has no mouse. */
export const mouseDrag: ScrollViewProps = {};

/** A click follows when a mouse has dragged something: the button under it must not be pressed by that. */
export const swallowClick = () => {};
