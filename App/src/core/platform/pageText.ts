// Values in the text of a page that the app builds for a web view. They may come from anywhere.

/** A value as a literal in a script. Nothing in it can end the literal or the script. */
export const literal = (value: unknown) =>
  JSON.stringify(value ?? '').replace(
    /[<>&\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/** A value as the attribute of an element, in its quotes. */
export const attribute = (value: unknown) =>
  `"${String(value ?? '').replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`)}"`;
