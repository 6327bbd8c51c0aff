// Where everything stands on the glass, in the order in which it is drawn, and what a finger touches there.
import { android, height, host, width } from './engine.js';
import { boxOf, offsetOf } from './layout.js';
import { linesOf } from './text.js';
import { isHidden, laidOut, mounted, nodeOf, shownOf } from './tree.js';

// A place is a matrix [a, b, c, d, e, f]: x' = a x + c y + e, y' = b x + d y + f.
const times = ([a, b, c, d, e, f], [g, h, i, j, k, l]) => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];
const moved = (x, y) => [1, 0, 0, 1, x, y];
const length = (value, whole) =>
  typeof value === 'string' ? parseFloat(value) * (value.endsWith('%') ? whole / 100 : 1) : value;
const angle = (value) => parseFloat(value) * (String(value).endsWith('rad') ? 1 : Math.PI / 180);
const STEPS = {
  translateX: (x, w) => moved(length(x, w), 0),
  translateY: (y, w, h) => moved(0, length(y, h)),
  translate: ([x, y = 0], w, h) => moved(length(x, w), length(y, h)),
  scale: (by) => [by, 0, 0, by, 0, 0],
  scaleX: (by) => [by, 0, 0, 1, 0, 0],
  scaleY: (by) => [1, 0, 0, by, 0, 0],
  rotate: (by) => [Math.cos(angle(by)), Math.sin(angle(by)), -Math.sin(angle(by)), Math.cos(angle(by)), 0, 0],
  matrix: (m) => (m.length === 16 ? [m[0], m[1], m[4], m[5], m[12], m[13]] : [m[0], m[1], m[3], m[4], m[6], m[7]]),
};
STEPS.rotateZ = STEPS.rotate;

function transformOf({ transform, transformOrigin }, w, h) {
  if (!Array.isArray(transform) || !transform.length) return undefined;
  const [x = '50%', y = '50%'] = Array.isArray(transformOrigin) ? transformOrigin : [];
  const centre = [length(x, w), length(y, h)];
  let matrix = moved(...centre);
  for (const step of transform)
    for (const [name, value] of Object.entries(step)) matrix = times(matrix, STEPS[name]?.(value, w, h) ?? moved(0, 0));
  return times(matrix, moved(-centre[0], -centre[1]));
}

/** The upright frame around a view that stands at `matrix`. */
export function frameOf(matrix, w, h, grown = {}) {
  const { top = 0, left = 0, bottom = 0, right = 0 } = grown;
  const [a, b, c, d, e, f] = matrix;
  const corners = [
    [-left, -top],
    [w + right, -top],
    [-left, h + bottom],
    [w + right, h + bottom],
  ].map(([x, y]) => [a * x + c * y + e, b * x + d * y + f]);
  const xs = corners.map(([x]) => x);
  const ys = corners.map(([, y]) => y);
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}
export const within = (a, b) => ({
  left: Math.max(a.left, b.left),
  top: Math.max(a.top, b.top),
  right: Math.min(a.right, b.right),
  bottom: Math.min(a.bottom, b.bottom),
});
export const isEmpty = ({ left, top, right, bottom }) => right - left < 1 || bottom - top < 1;
export const holds = ({ left, top, right, bottom }, x, y) => x >= left && x < right && y >= top && y < bottom;

const clips = ({ name, props }) => /ScrollView/.test(name) || ['hidden', 'scroll'].includes(props.overflow);

/** A view that only places others doesn't exist on a phone: nothing touches it. */
function isReal({ name, props }) {
  if (name !== 'RCTView') return true;
  const { collapsable, pointerEvents, opacity = 1, accessible, testID, nativeID, zIndex, backgroundColor } = props;
  return (
    collapsable === false ||
    pointerEvents === 'none' ||
    pointerEvents === 'box-only' ||
    accessible ||
    testID != null ||
    nativeID != null ||
    zIndex != null ||
    opacity !== 1 ||
    Boolean(props.transform?.length || props.boxShadow?.length || props.focusable || props.cursor) ||
    Boolean(backgroundColor) ||
    clips({ name, props }) ||
    Object.keys(props).some((one) => /^border\w*Width$|^on[A-Z]/.test(one) && props[one] && one !== 'onLayout')
  );
}

const byHeight = (children) =>
  children.some(({ props }) => props.zIndex)
    ? [...children].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0))
    : children;

/** Where a view stands, and where what it holds stands, in one whose place is `around`. */
function standing(node, around) {
  const { x, y, width: w, height: h } = boxOf(node);
  const transform = transformOf(node.props, w, h);
  const own = times(around, moved(x, y));
  const matrix = transform ? times(own, transform) : own;
  const offset = offsetOf(node);
  return { matrix, inner: offset.x || offset.y ? times(matrix, moved(-offset.x, -offset.y)) : matrix };
}
const innerOf = (node) => (node && boxOf(node) ? standing(node, innerOf(node.parent)).inner : moved(0, 0));
/** The frame of any view on the glass, whether it is shown or not. */
export function placeOf(node) {
  const box = boxOf(node);
  return box && frameOf(standing(node, innerOf(node.parent)).matrix, box.width, box.height);
}

const NOWHERE = { left: 0, top: 0, right: 0, bottom: 0 };
/** [x, y, width, height] on the glass, of a view as React holds it. */
export function rectangleOf(handle) {
  laidOut();
  const { left, top, right, bottom } = placeOf(mounted.get(nodeOf(handle).tag) ?? {}) ?? NOWHERE;
  return [left, top, right - left, bottom - top];
}

/** Screen readers pass over it: the application itself says that it isn't meant now. */
const isSkipped = (props) =>
  props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';

let scene = [];
let scenery;
/** Everything that is drawn, from below to the top. */
export function drawn() {
  const { roots, version } = laidOut();
  if (scenery === version) return scene;
  scenery = version;
  scene = [];
  const look = (node, outer) => {
    const box = boxOf(node);
    if (!box || isHidden(node)) return;
    const { props } = node;
    const { matrix, inner } = standing(node, outer.inner);
    const opacity = outer.opacity * (props.opacity ?? 1);
    const frame = frameOf(matrix, box.width, box.height);
    const answers = outer.touchesInside && props.pointerEvents !== 'none' && (android || opacity >= 0.01);
    const view = {
      node,
      matrix,
      inner,
      frame,
      opacity,
      width: box.width,
      height: box.height,
      /** What can be seen of it, and of what it holds. */
      clip: outer.innerClip,
      innerClip: clips(node) ? within(outer.innerClip, frame) : outer.innerClip,
      /** Whether touches reach it or what it holds. */
      answers,
      touchable: answers && props.pointerEvents !== 'box-none' && isReal(node),
      touchesInside: answers && props.pointerEvents !== 'box-only',
      isMoved: outer.isMoved || Boolean(props.transform?.length),
      isSilent: outer.isSilent || isSkipped(props),
    };
    scene.push(view);
    for (const child of byHeight(shownOf(node))) look(child, view);
  };
  const innerClip = { left: 0, top: 0, right: width, bottom: height };
  const glass = { inner: moved(0, 0), innerClip, opacity: 1, touchesInside: true };
  for (const root of roots) look(root, glass);
  return scene;
}

/** What waits beside the glass until an animation brings it: the menu, the other pictures of a carousel. */
const waits = ({ isMoved, frame, clip }) => isMoved && (frame.right <= clip.left || frame.left >= clip.right);
/** Whether a person, scrolling as needed, finds it. */
export const isShown = (view) => view.answers && view.opacity > 0 && !view.isSilent && !waits(view);

export const viewOf = ({ tag }) => drawn().find(({ node }) => node.tag === tag);

/** The words of a text on the glass, each piece with its frame. */
export function piecesOf({ node, matrix, width: room }) {
  const box = boxOf(node);
  const edge = (name) =>
    box.node.getComputedPadding(host.yoga.Edge[name]) + box.node.getComputedBorder(host.yoga.Edge[name]);
  const inner = room - edge('Left') - edge('Right');
  const lines = linesOf(node, inner + 0.5);
  const whole = lines.reduce((sum, line) => sum + line.height, 0);
  const free = box.height - edge('Top') - edge('Bottom') - whole;
  const { textAlign, textAlignVertical, multiline } = node.props;
  const isField = node.name !== 'RCTText';
  let y = edge('Top') + (isField && !multiline ? free / 2 : textAlignVertical === 'center' ? free / 2 : 0);
  const found = [];
  for (const line of lines) {
    const rest = inner - line.width;
    const x = edge('Left') + (textAlign === 'center' ? rest / 2 : textAlign === 'right' ? rest : 0);
    for (const piece of line.pieces)
      found.push({
        ...piece,
        x: x + piece.x,
        y,
        height: line.height,
        frame: frameOf(times(matrix, moved(x + piece.x, y)), piece.width, line.height),
      });
    y += line.height;
  }
  return found;
}

/** What a finger touches at a point; of a text, the part with these words. */
export function touched(x, y) {
  const all = drawn();
  for (let index = all.length - 1; index >= 0; index -= 1) {
    const view = all[index];
    if (!view.touchable || !holds(view.clip, x, y)) continue;
    const { hitSlop } = view.node.props;
    const slop =
      typeof hitSlop === 'number' ? { left: hitSlop, top: hitSlop, right: hitSlop, bottom: hitSlop } : hitSlop;
    const frame = slop ? frameOf(view.matrix, view.width, view.height, slop) : view.frame;
    if (!holds(frame, x, y)) continue;
    if (view.node.name !== 'RCTText') return view.node;
    return piecesOf(view).find((piece) => holds(piece.frame, x, y))?.run.owner ?? view.node;
  }
  return undefined;
}
