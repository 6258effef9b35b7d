let watchers: readonly (() => boolean)[] = [];

function keyDown({ key }: KeyboardEvent) {
  if (key === 'Escape') watchers.findLast((pressed) => pressed());
}

/** A browser's own back button belongs to the navigation: here the escape key closes what lies on top. */
export function watchBackKey(pressed: () => boolean): () => void {
  if (!watchers.length) addEventListener('keydown', keyDown);
  watchers = [...watchers, pressed];
  return () => {
    watchers = watchers.filter((other) => other !== pressed);
    if (!watchers.length) removeEventListener('keydown', keyDown);
  };
}
