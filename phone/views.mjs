import { layOut } from './layout.mjs';
import { silent } from './native.mjs';

/** What the user sees inside a view: of a stack the last screen, of tabs the active one. */
const seen = ({ name, children }) =>
  (name === 'RNSScreenStack' ? children.slice(-1) : children)
    .filter(({ props }) => props.display !== 'none' && props.activityState !== 0)
    .flatMap((view) => [view, ...seen(view)]);

/** The views of React Native's renderer. A changed view is a new object with the tag of the old one. */
export function createViews(app, complain) {
  const byTag = new Map();
  let roots = [];
  let isLaidOut = true;
  let dispatch;
  const tell = (view, event, payload) => dispatch(view.fiber, event, payload);

  function place() {
    if (!isLaidOut) layOut(roots, complain);
    isLaidOut = true;
  }
  const frameOf = ({ tag }) => {
    place();
    return byTag.get(tag)?.frame ?? { x: 0, y: 0, width: 0, height: 0 };
  };
  /** As `frameOf`, but on the screen instead of in the parent. */
  const boxOf = (view) => {
    const { x, y, width, height } = frameOf(view);
    const parent = byTag.get(view.tag)?.parent;
    const [left, top] = parent ? boxOf(parent) : [0, 0];
    return [left + x, top + y, width, height];
  };

  const told = new Map();
  function tellFrames() {
    place();
    for (const view of byTag.values()) {
      const frame = JSON.stringify(view.frame);
      if (told.get(view.tag) === frame) continue;
      told.set(view.tag, frame);
      if (view.props.onLayout) tell(view, 'topLayout', { layout: view.frame });
      if (view.name === 'RNCSafeAreaProvider')
        tell(view, 'topInsetsChange', {
          insets: { top: 24, left: 0, right: 0, bottom: 24 },
          frame: view.frame,
        });
    }
  }

  const merged = (props, changed) => {
    const next = { ...props, ...changed };
    for (const name in changed) if (changed[name] === null) delete next[name];
    return next;
  };
  const fabric = silent({
    registerEventHandler: (handler) => {
      dispatch = handler;
    },
    createNode: (tag, name, _root, props, fiber) => ({
      tag,
      name,
      fiber,
      props: props ?? {},
      children: [],
      // worklets get the view itself, not a copy
      REANIMATED_MAGIC_KEY: true,
    }),
    cloneNodeWithNewChildren: (view) => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view, props) => ({ ...view, props: merged(view.props, props) }),
    cloneNodeWithNewChildrenAndProps: (view, props) => ({
      ...view,
      children: [],
      props: merged(view.props, props),
    }),
    appendChild: (parent, child) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(_tag, children) {
      roots = children;
      byTag.clear();
      const add = (view, parent) => {
        view.parent = parent;
        byTag.set(view.tag, view);
        for (const child of view.children) add(child, view);
      };
      for (const root of roots) add(root);
      if (isLaidOut) app.setTimeout(tellFrames);
      isLaidOut = false;
    },
    getBoundingClientRect: boxOf,
    measureInWindow: (view, answer) => answer(...boxOf(view)),
    getOffset(view) {
      const { x, y } = frameOf(view);
      return [null, y, x];
    },
  });
  return {
    fabric,
    tell,
    /** New after each change. */
    screen: () => roots,
    shown: () => seen({ children: roots }),
  };
}
