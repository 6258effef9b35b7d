import { SYSTEM } from './native.mjs';

/** Whether a view covers the whole screen, such as that of a sheet, wherever it is in the tree. */
export const isOverlay = ({ name }) => name === 'RCTModalHostView';

/** The overlay in which a view lies, if any. */
const around = ({ parent }) => (!parent || isOverlay(parent) ? parent : around(parent));

/** The views that a finger can reach: an open sheet covers all others. */
export function reachable(views) {
  const sheet = views.findLast(isOverlay);
  return views.filter((view) => around(view) === sheet);
}

/** Tells overlays that they have come or gone, as their views change. */
export function followOverlays(tell, complain) {
  const open = new Set();
  return (views) => {
    const taken = new Set();
    for (const view of views) {
      if (!isOverlay(view)) continue;
      const { visible } = view.props;
      if (SYSTEM === 'ios' && visible && taken.has(around(view)))
        complain('Of two sheets that lie side by side, an iPhone never shows the second');
      if (visible) taken.add(around(view));
      if (visible === open.has(view.tag)) continue;
      if (visible) open.add(view.tag);
      else open.delete(view.tag);
      tell(view, visible ? 'topShow' : 'topDismiss', {});
    }
  };
}
