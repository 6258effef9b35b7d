import { createFields } from './fields.mjs';
import { createKeyboard } from './keyboard.mjs';
import { createLayout } from './layout.mjs';
import { INSETS, onPixel, silent } from './native.mjs';
import { followOverlays, isOverlay } from './overlays.mjs';

/** What the user sees inside a view: of a stack the last screen, of tabs the active one. */
const seen = ({ name, children }) =>
  (name === 'RNSScreenStack' ? children.slice(-1) : children)
    .filter(({ props }) => props.display !== 'none' && props.activityState !== 0 && props.visible !== false)
    .flatMap((view) => [view, ...seen(view)]);

/** Whether a view is read as a whole, together with all that it holds. */
const isWhole = (view) => !!view && (view.props.accessible || isWhole(view.parent));
/**
 * A screen reader takes a view for a mere frame unless it is `accessible`, and passes over its name. A group must be a
 * frame, or nobody could reach what it holds.
 */
const isUnread = (view) => {
  const { accessibilityLabel, role = '' } = view.props;
  return /^(RCT)?View$/.test(view.name) && !!accessibilityLabel && !/group$/.test(role) && !isWhole(view);
};

/** The views of React Native's renderer. A changed view is a new object with the tag of the old one. */
export function createViews(app, emit, complain) {
  const byTag = new Map();
  /** How far each view has been scrolled. */
  const offsets = new Map();
  let roots = [];
  let isLaidOut = true;
  let dispatch;
  const tell = (view, event, payload) => dispatch(view.fiber, event, payload);

  const layout = createLayout(complain);
  const frameOf = ({ tag }) => {
    if (!isLaidOut) layout.update(roots, byTag);
    isLaidOut = true;
    return layout.frameOf(tag);
  };
  /** As `frameOf`, but on the screen instead of in the parent. */
  const boxOf = (view) => {
    const { x, y, width, height } = frameOf(view);
    const parent = byTag.get(view.tag)?.parent;
    if (!parent || isOverlay(view)) return [x, y, width, height];
    const [left, top] = boxOf(parent);
    const offset = offsetOf(parent);
    return [left + x - offset.x, top + y - offset.y, width, height];
  };
  const offsetOf = ({ tag, props }) => offsets.get(tag) ?? props.contentOffset ?? { x: 0, y: 0 };

  /** Scrolls to a place, as far as the content reaches. False: it is there already. */
  function scroll(view, x, y) {
    const content = byTag.get(view.tag)?.children.at(-1);
    if (!content) return false;
    const [layoutMeasurement, contentSize] = [frameOf(view), frameOf(content)];
    const most = (side) => Math.max(0, contentSize[side] - layoutMeasurement[side]);
    const contentOffset = {
      x: onPixel(Math.min(Math.max(0, x), most('width'))),
      y: onPixel(Math.min(Math.max(0, y), most('height'))),
    };
    const before = offsetOf(view);
    if (contentOffset.x === before.x && contentOffset.y === before.y) return false;
    offsets.set(view.tag, contentOffset);
    const moved = { contentOffset, contentSize, layoutMeasurement, zoomScale: 1 };
    for (const event of ['topScroll', 'topMomentumScrollEnd']) tell(view, event, moved);
    return true;
  }

  const shown = () => seen({ children: roots });
  const keyboard = createKeyboard(emit, tell, shown);
  const fields = createFields(tell);
  /** Commands that the app sends to a view. */
  const commands = {
    focus: keyboard.focus,
    blur: keyboard.blur,
    setTextAndSelection: fields.setTextAndSelection,
    scrollTo: (view, [x, y]) => scroll(view, x, y),
    scrollToEnd: (view) => scroll(view, Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY),
  };

  const followSheets = followOverlays(tell, complain);
  const told = new Map();
  function tellFrames() {
    for (const view of byTag.values()) {
      const frame = frameOf(view);
      if (told.get(view.tag) === frame) continue;
      told.set(view.tag, frame);
      if (isUnread(view)) complain(`Phones never read the name "${view.props.accessibilityLabel}"`);
      if (view.props.onLayout) tell(view, 'topLayout', { layout: frame });
      if (view.name === 'RNCSafeAreaProvider') tell(view, 'topInsetsChange', { insets: INSETS, frame });
    }
    followSheets(byTag.values());
    keyboard.follow();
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
    dispatchCommand: (view, name, given) => void app.setTimeout(() => commands[name]?.(view, given)),
    measureInWindow: (view, answer) => answer(...boxOf(view)),
    measureLayout(view, ancestor, _fail, answer) {
      const [[x, y, width, height], [left, top]] = [boxOf(view), boxOf(ancestor)];
      answer(x - left, y - top, width, height);
    },
    getOffset(view) {
      const { x, y } = frameOf(view);
      return [null, y, x];
    },
  });
  return {
    fabric,
    tell,
    /** The views of the whole app, in a new list after each change. */
    screen: () => roots,
    shown,
    boxOf,
    scroll,
    offsetOf,
    keyboard,
    fields,
  };
}
