// Lays views out with the engine of phones, set as React Native sets it. Only what has changed is laid out anew, and
// only when somebody asks.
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
const number = (value) => value ?? NaN;

/** What each style name tells the engine. */
const rules = new Map();
const rule = (name, setter, read = (value) => value, ...before) =>
  rules.set(name, (node, value) => node[setter](...before, read(value ?? undefined)));
for (const name of ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'])
  rule(name, `set${name[0].toUpperCase()}${name.slice(1)}`);
for (const [name, edge] of Object.entries(EDGES)) {
  rule(`margin${name}`, 'setMargin', undefined, yoga.Edge[edge]);
  rule(`padding${name}`, 'setPadding', undefined, yoga.Edge[edge]);
  rule(`border${name}Width`, 'setBorder', number, yoga.Edge[edge]);
  rule(`inset${name}`, 'setPosition', undefined, yoga.Edge[edge]);
  if (/^(Left|Top|Right|Bottom|Start|End)$/.test(name))
    rule(uncapital(name), 'setPosition', undefined, yoga.Edge[edge]);
}
for (const name of ['flex', 'flexGrow', 'flexShrink', 'aspectRatio'])
  rule(name, `set${name[0].toUpperCase()}${name.slice(1)}`, number);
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

/** Words within a text have no place of their own. */
const isPart = ({ name }) => /^RCT(Virtual|Raw)Text$/.test(name);

/** By the number of the view: its place within its parent, and what it was made of. */
const boxes = new Map();
const changed = new Map();
const gone = [];

/** A view that is new or differs from before. */
export const change = (node) => isPart(node) || changed.set(node.tag, node);
export function forget(tag) {
  changed.delete(tag);
  if (boxes.has(tag)) gone.push(boxes.get(tag));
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

/** Android's theme keeps some space around what is written in a field, where that says nothing itself. */
const THEME = { Left: 4, Right: 4, Top: 10, Bottom: 11 };
function withTheme({ name, props }) {
  if (name !== 'AndroidTextInput' || 'padding' in props) return props;
  const padding = { ...props };
  for (const [edge, size] of Object.entries(THEME)) {
    const axis = /Left|Right/.test(edge) ? 'Horizontal' : 'Vertical';
    if (!(`padding${axis}` in props)) padding[`padding${edge}`] ??= size;
  }
  return padding;
}

function update(node) {
  const box = boxFor(node);
  const props = withTheme(node);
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
/** Takes over what the engine has found, where it has looked again. */
function read(node) {
  const box = boxes.get(node.tag);
  if (!box.node.hasNewLayout()) return;
  box.node.markLayoutSeen();
  const { left: x, top: y, width: w, height: h } = box.node.getComputedLayout();
  if (!box.placed || box.x !== x || box.y !== y || box.width !== w || box.height !== h) moved.push(node);
  Object.assign(box, { placed: true, x, y, width: w, height: h });
  if (!isText(node.name)) node.children.forEach(read);
}

/** Lays out what has changed; `roots` hold everything. */
export function layOut(roots) {
  if (!changed.size) return;
  for (const node of changed.values()) update(node);
  changed.clear();
  for (const { node } of gone.splice(0)) node.free();
  for (const root of roots) {
    boxes.get(root.tag).node.calculateLayout(width, height, yoga.Direction.LTR);
    read(root);
  }
}
/** The views that have moved or changed their size since this was asked last. */
export const movedSince = () => moved.splice(0);
/** The place of a view within its parent; those within a text have none. */
export const boxOf = ({ tag }) => boxes.get(tag);
const START = { x: 0, y: 0 };
/** How far what a view holds has been scrolled. */
export const offsetOf = (node) => boxOf(node)?.offset ?? START;
