import { SCREEN, SYSTEM } from './native.mjs';

const HEIGHT = 300;

/** The keyboard. It comes with a field that gets the focus, and covers the lower part of the screen until that is lost. */
export function createKeyboard(emit, tell, shown) {
  let field;
  const move = (name, height) => {
    const endCoordinates = { screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width, height };
    // an iPhone also tells before it moves
    if (SYSTEM === 'ios') emit(`keyboardWill${name}`, { endCoordinates });
    emit(`keyboardDid${name}`, { endCoordinates });
  };
  const blur = () => {
    if (!field) return;
    tell(field, 'topBlur', { target: field.tag });
    field = undefined;
    move('Hide', 0);
  };
  /** Closes the keyboard when the screen of its field is gone. */
  const follow = () => {
    if (field && !shown().some(({ tag }) => tag === field.tag)) blur();
  };
  return {
    focus(view) {
      if (field?.tag === view.tag) return;
      blur();
      field = view;
      tell(view, 'topFocus', { target: view.tag });
      move('Show', HEIGHT);
    },
    blur,
    follow,
    /** Whether it covers what ends there on the screen, by more than a pixel. */
    covers(end) {
      follow();
      return end > SCREEN.height - (field ? HEIGHT : 0) + 1;
    },
  };
}
