import { SYSTEM } from './native.mjs';

/** Where the caret stands once the app has set another text. Android keeps its share of the way, an iPhone the rest. */
function caretIn(next, { text, caret }) {
  if (SYSTEM === 'ios') return Math.max(0, next.length - (text.length - caret));
  return caret === text.length ? next.length : Math.floor((caret * next.length) / text.length);
}

/** The text fields. The system changes their texts at once, tells the app, and takes the text that the app then sets. */
export function createFields(tell) {
  const fields = new Map();
  const fieldOf = ({ tag, props: { text = '' } }) => {
    if (!fields.has(tag)) fields.set(tag, { text, caret: text.length, changes: 0 });
    return fields.get(tag);
  };
  /** Changes the text as the user does. The caret stands behind what has come. */
  function change(view, text, caret = text.length) {
    const field = fieldOf(view);
    Object.assign(field, { text, caret, changes: field.changes + 1 });
    const selection = { start: caret, end: caret };
    tell(view, 'topChange', { text, eventCount: field.changes, selection });
  }
  return {
    change,
    /** The text, with a mark where the caret is. */
    read: (view) => {
      const { text, caret } = fieldOf(view);
      return `${text.slice(0, caret)}|${text.slice(caret)}`;
    },
    /** Types one character where the caret is. */
    type(view, character) {
      const { text, caret } = fieldOf(view);
      change(view, text.slice(0, caret) + character + text.slice(caret), caret + 1);
    },
    /** A command of the app. It is ignored if the user has typed on meanwhile. */
    setTextAndSelection(view, [changes, text, caret]) {
      const field = fieldOf(view);
      if (changes < field.changes) return;
      if (typeof text === 'string') Object.assign(field, { text, caret: caretIn(text, field) });
      if (caret >= 0) field.caret = caret;
    },
  };
}
