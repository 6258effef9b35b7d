import { loadYoga } from 'yoga-layout/load';
import { PIXELS, SCREEN, SYSTEM } from './native.mjs';
import { isOverlay } from './overlays.mjs';

/** The styles with a name as their value, and how Yoga calls what they name. */
const NAMED = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const PLAIN = /^(flex(Grow|Shrink|Basis)?|aspectRatio|(min|max)?(width|height))$/i;
const EDGED = /^(margin|padding|border|)(horizontal|vertical|left|top|right|bottom|start|end|)(Width)?$/i;

let Yoga;
let config;
const loading = loadYoga().then((loaded) => {
  Yoga = loaded;
  config = Yoga.Config.create();
  config.setErrata(Yoga.ERRATA_ALL);
  config.setPointScaleFactor(PIXELS.scale);
});
/** All phones of a process share one Yoga, because nodes of two do not mix. */
export const startLayout = () => loading;

const capital = (text) => text[0].toUpperCase() + text.slice(1);
const constant = (kind, name) =>
  Yoga[`${kind}_${name.replace('nowrap', 'no-wrap').replaceAll('-', '_').toUpperCase()}`];

function setStyle(node, props) {
  for (const [name, value] of Object.entries(props)) {
    if (typeof value !== 'number' && typeof value !== 'string') continue;
    const [isEdged, box, edge] = EDGED.exec(name) ?? [];
    const setter = `set${name === 'position' ? 'PositionType' : capital(name)}`;
    if (NAMED[name]) node[setter](constant(NAMED[name], value));
    else if (PLAIN.test(name)) node[setter](value);
    else if (/gap$/i.test(name)) node.setGap(constant('GUTTER', name.slice(0, -3) || 'all'), value);
    else if (isEdged) node[`set${capital(box || 'position')}`](constant('EDGE', edge || 'all'), value);
  }
}

export const textOf = (view) => view.props.text ?? view.children.map(textOf).join('');

/** Near enough: the letters of a text have the same width. */
function measure(view, room, mode) {
  const { fontSize = 14, lineHeight = 1.5 * fontSize } = view.props;
  const length = textOf(view).length * 0.6 * fontSize;
  const width = mode === Yoga.MEASURE_MODE_UNDEFINED ? length : Math.min(length, room);
  return { width, height: Math.ceil(length / width || 1) * lineHeight };
}

/** The component that has made a view. */
const ownerOf = ({ type, return: parent }) =>
  /^(?!View$)[A-Z]/.test(type?.name) ? type.name : ownerOf(parent);

const isHidden = (view) => !!view && (view.props.display === 'none' || isHidden(view.parent));

/** Whether a cell stands in the next line, though all up to it take no more than the whole width together. */
function isPushedOut(cells, topOf) {
  let taken = 0;
  for (const cell of cells) {
    taken += /%$/.test(cell.props.width) ? Number.parseFloat(cell.props.width) : Number.NaN;
    if (!(taken < 100.01)) return false;
    if (topOf(cell) > topOf(cells[0])) return true;
  }
  return false;
}

/**
 * The place of each view in its parent. Only what has changed is laid out anew: all that lies in a view which is the
 * same object as before is as it was.
 */
export function createLayout(complain) {
  const known = new Map();

  function setChildren(place, children) {
    const nodes = children.map(({ tag }) => known.get(tag).node);
    if (nodes.length === place.nodes.length && nodes.every((node, i) => node === place.nodes[i])) return;
    for (const node of place.nodes) place.node.removeChild(node);
    for (const [i, node] of nodes.entries()) place.node.insertChild(node, i);
    place.nodes = nodes;
  }
  function build(view) {
    const { tag, name, props, children } = view;
    const place = known.get(tag) ?? { node: Yoga.Node.create(config), nodes: [] };
    known.set(tag, place);
    const before = place.view;
    if (before === view) return;
    place.view = view;
    if (before?.props !== props) {
      const styled = Yoga.Node.create(config);
      setStyle(styled, isOverlay(view) ? { ...SCREEN, position: 'absolute' } : props);
      place.node.copyStyle(styled);
      styled.free();
    }
    if (!/Text/.test(name)) {
      for (const child of children) build(child);
      setChildren(place, children);
    } else if (before) place.node.markDirty();
    else place.node.setMeasureFunc((...room) => measure(place.view, ...room));
  }
  const topOf = ({ tag }) => known.get(tag).node.getComputedTop();
  function read({ tag, name, props, parent, fiber, children }) {
    const place = known.get(tag);
    if (!place.node.hasNewLayout()) return;
    place.node.markLayoutSeen();
    const { left: x, top: y, width, height } = place.node.getComputedLayout();
    place.frame = { x, y, width, height };
    const length = /row/.test(parent?.props.flexDirection) ? width : height;
    if (props.flexBasis > length + 1)
      complain(`flexBasis ${props.flexBasis} counts for nothing in ${ownerOf(fiber)}`);
    // Android cuts the interval to whole pixels, so that it falls short by more with each step
    if (SYSTEM === 'android' && (props.snapToInterval * PIXELS.scale) % 1 > 0)
      complain(`snapToInterval ${props.snapToInterval} is no whole number of pixels in ${ownerOf(fiber)}`);
    if (/Image/.test(name) && !width && !isHidden(parent))
      complain(`a picture has no width in ${ownerOf(parent.fiber)}`);
    if (props.flexWrap === 'wrap' && isPushedOut(children, topOf))
      complain(`a line holds fewer cells than it has room for in ${ownerOf(fiber)}`);
    if (name === 'RCTRawText') complain(`"${props.text}" lies outside of a text in ${ownerOf(fiber)}`);
    if (!/Text/.test(name)) children.forEach(read);
  }
  return {
    /** `views` are all that there are, by their tags. */
    update(roots, views) {
      roots.forEach(build);
      for (const [tag, { node }] of known) {
        if (views.has(tag)) continue;
        node.free();
        known.delete(tag);
      }
      for (const root of roots) {
        known.get(root.tag).node.calculateLayout(SCREEN.width, SCREEN.height);
        read(root);
      }
    },
    frameOf: (tag) => known.get(tag)?.frame ?? { x: 0, y: 0, width: 0, height: 0 },
  };
}
