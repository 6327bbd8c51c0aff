// Lays out the views with Yoga, the layout engine of React Native, with the same settings. It recalculates only changed
// views, and only when a position is needed.
import { height, host, width } from './engine.js';
import { isText, textKey, textSize } from './text.js';

const { yoga } = host;
const config = yoga.Config.create();
config.setErrata(yoga.Errata.All);
config.setPointScaleFactor(host.scale);

const EDGES = {
  '': 'All',
  Left: 'Left',
  Top: 'Top',
  Right: 'Right',
  Bottom: 'Bottom',
  Start: 'Start',
  End: 'End',
  Horizontal: 'Horizontal',
  Vertical: 'Vertical',
  Inline: 'Horizontal',
  Block: 'Vertical',
  InlineStart: 'Start',
  InlineEnd: 'End',
  BlockStart: 'Top',
  BlockEnd: 'Bottom',
};
const uncapital = (name) => name[0].toLowerCase() + name.slice(1);
const enumOf = (type, usual) => {
  const values = new Map(Object.entries(yoga[type]).map(([name, value]) => [name.toLowerCase(), value]));
  return (value) => values.get(String(value).replace('-', '')) ?? yoga[type][usual];
};
const orNaN = (value) => value ?? NaN;

/** For each style name, the function that passes its value to the engine. */
const rules = new Map();
const rule = (name, setter, read = (value) => value, ...before) =>
  rules.set(name, (node, value) => node[setter](...before, read(value ?? undefined)));
for (const name of ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'])
  rule(name, `set${name[0].toUpperCase()}${name.slice(1)}`);
for (const [name, edge] of Object.entries(EDGES)) {
  rule(`margin${name}`, 'setMargin', undefined, yoga.Edge[edge]);
  rule(`padding${name}`, 'setPadding', undefined, yoga.Edge[edge]);
  rule(`border${name}Width`, 'setBorder', orNaN, yoga.Edge[edge]);
  rule(`inset${name}`, 'setPosition', undefined, yoga.Edge[edge]);
  if (/^(Left|Top|Right|Bottom|Start|End)$/.test(name))
    rule(uncapital(name), 'setPosition', undefined, yoga.Edge[edge]);
}
for (const name of ['flex', 'flexGrow', 'flexShrink', 'aspectRatio'])
  rule(name, `set${name[0].toUpperCase()}${name.slice(1)}`, orNaN);
rule('gap', 'setGap', undefined, yoga.Gutter.All);
rule('rowGap', 'setGap', undefined, yoga.Gutter.Row);
rule('columnGap', 'setGap', undefined, yoga.Gutter.Column);
rule('flexDirection', 'setFlexDirection', enumOf('FlexDirection', 'Column'));
rule('justifyContent', 'setJustifyContent', enumOf('Justify', 'FlexStart'));
rule('alignItems', 'setAlignItems', enumOf('Align', 'Stretch'));
rule('alignSelf', 'setAlignSelf', enumOf('Align', 'Auto'));
rule('alignContent', 'setAlignContent', enumOf('Align', 'FlexStart'));
rule('flexWrap', 'setFlexWrap', enumOf('Wrap', 'NoWrap'));
rule('overflow', 'setOverflow', enumOf('Overflow', 'Visible'));
rule('display', 'setDisplay', enumOf('Display', 'Flex'));
rule('position', 'setPositionType', enumOf('PositionType', 'Relative'));
rule('boxSizing', 'setBoxSizing', enumOf('BoxSizing', 'BorderBox'));

/** Texts inside a text have no box of their own. */
const isInnerText = ({ name }) => /^RCT(Virtual|Raw)Text$/.test(name);

/** By the view's tag: its position in its parent, and the props that it was calculated from. */
const boxes = new Map();
const changed = new Map();
const removedBoxes = [];

/** Marks a new or changed view for the next layout. */
export const markChanged = (node) => isInnerText(node) || changed.set(node.tag, node);
export function removeBox(tag) {
  changed.delete(tag);
  if (boxes.has(tag)) removedBoxes.push(boxes.get(tag));
  boxes.delete(tag);
}

function boxFor(node) {
  const known = boxes.get(node.tag);
  if (known) return known;
  const box = { node: yoga.Node.create(config), props: {}, inner: [], x: 0, y: 0, width: 0, height: 0 };
  if (isText(node.name)) box.node.setMeasureFunc((room, mode) => textSize(box.text, mode ? room : Infinity));
  boxes.set(node.tag, box);
  return box;
}

/** The default padding of Android's text fields. */
const FIELD_PADDING = { Left: 4, Right: 4, Top: 10, Bottom: 11 };
function withFieldPadding({ name, props }) {
  if (name !== 'AndroidTextInput' || 'padding' in props) return props;
  const padding = { ...props };
  for (const [edge, size] of Object.entries(FIELD_PADDING)) {
    const axis = /Left|Right/.test(edge) ? 'Horizontal' : 'Vertical';
    if (!(`padding${axis}` in props)) padding[`padding${edge}`] ??= size;
  }
  return padding;
}

function update(node) {
  const box = boxFor(node);
  const props = withFieldPadding(node);
  for (const name of new Set([...Object.keys(box.props), ...Object.keys(props)]))
    if (box.props[name] !== props[name]) rules.get(name)?.(box.node, props[name]);
  box.props = props;
  if (isText(node.name)) {
    box.text = node;
    const key = textKey(node);
    if (key !== box.key) box.node.markDirty();
    box.key = key;
    return;
  }
  const inner = node.children.map(boxFor);
  if (inner.length === box.inner.length && inner.every((one, index) => one === box.inner[index])) return;
  for (const one of box.inner) box.node.removeChild(one.node);
  inner.forEach((one, index) => box.node.insertChild(one.node, index));
  box.inner = inner;
}

let moved = [];
/** Copies the engine's results for the views that it has recalculated. */
function readLayout(node) {
  const box = boxes.get(node.tag);
  if (!box.node.hasNewLayout()) return;
  box.node.markLayoutSeen();
  const { left: x, top: y, width: w, height: h } = box.node.getComputedLayout();
  if (!box.placed || box.x !== x || box.y !== y || box.width !== w || box.height !== h) moved.push(node);
  Object.assign(box, { placed: true, x, y, width: w, height: h });
  if (!isText(node.name)) node.children.forEach(readLayout);
}

/** Lays out the changed views below these roots. */
export function layOut(roots) {
  if (!changed.size) return;
  for (const node of changed.values()) update(node);
  changed.clear();
  for (const { node } of removedBoxes.splice(0)) node.free();
  for (const root of roots) {
    boxes.get(root.tag).node.calculateLayout(width, height, yoga.Direction.LTR);
    readLayout(root);
  }
}
/** The views that have changed their position or size since the last call. */
export const takeMoved = () => moved.splice(0);
/** The box of a view, relative to its parent; undefined for texts inside a text. */
export const boxOf = ({ tag }) => boxes.get(tag);
const START = { x: 0, y: 0 };
/** How far the content of a view is scrolled. */
export const scrollOffsetOf = (node) => boxOf(node)?.offset ?? START;
