import { loadYoga } from 'yoga-layout/load';
import { SCREEN } from './native.mjs';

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
export async function startLayout() {
  Yoga = await loadYoga();
  config = Yoga.Config.create();
  config.setErrata(Yoga.ERRATA_ALL);
}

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
const measure = (view) => (room, mode) => {
  const { fontSize = 14, lineHeight = 1.5 * fontSize } = view.props;
  const length = textOf(view).length * 0.6 * fontSize;
  const width = mode === Yoga.MEASURE_MODE_UNDEFINED ? length : Math.min(length, room);
  return { width, height: Math.ceil(length / width || 1) * lineHeight };
};

/** The component that has made a view. */
const ownerOf = ({ type, return: parent }) =>
  /^(?!View$)[A-Z]/.test(type?.name) ? type.name : ownerOf(parent);

/** Gives each view its place in its parent. */
export function layOut(roots, complain) {
  const nodes = new Map();
  const build = (view) => {
    const node = Yoga.Node.create(config);
    nodes.set(view, node);
    setStyle(node, view.props);
    if (/Text/.test(view.name)) node.setMeasureFunc(measure(view));
    else for (const [i, child] of view.children.entries()) node.insertChild(build(child), i);
    return node;
  };
  for (const root of roots) build(root).calculateLayout(SCREEN.width, SCREEN.height);
  for (const [view, node] of nodes) {
    const { left: x, top: y, width, height } = node.getComputedLayout();
    view.frame = { x, y, width, height };
    const { flexBasis, text } = view.props;
    const length = /row/.test(view.parent?.props.flexDirection) ? width : height;
    if (flexBasis > length + 1)
      complain(`flexBasis ${flexBasis} counts for nothing in ${ownerOf(view.fiber)}`);
    if (view.name === 'RCTRawText') complain(`"${text}" lies outside of a text in ${ownerOf(view.fiber)}`);
  }
  for (const root of roots) nodes.get(root).freeRecursive();
}
