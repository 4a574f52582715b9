import Yoga, {
  Align,
  BoxSizing,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';
import { type PhoneSettings, screenHeight } from '../phoneSettings';
import type { Box, NativeView } from './surface';
import { type TextFit, textFit } from './textFit';

/** A text's box says how its words fill it. */
export interface TextBox extends Box {
  text?: TextFit;
  children: TextBox[];
}

/** "space-between" is `Justify.SpaceBetween`. */
const member = (of: object, name: string) =>
  Reflect.get(
    of,
    name.replace(/(^|-)(\w)/g, (_, __, letter) => letter.toUpperCase()),
  );

const ratioOf = (value: unknown) =>
  String(value)
    .split('/')
    .map(Number)
    .reduce((width, height) => width / height);

type Setter = (node: Node, value: never) => void;

const setters: Record<string, Setter> = {
  gap: (node, value) => node.setGap(Gutter.All, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  aspectRatio: (node, value) => node.setAspectRatio(ratioOf(value) || undefined),
  flexDirection: (node, value) => node.setFlexDirection(member(FlexDirection, value)),
  justifyContent: (node, value) => node.setJustifyContent(member(Justify, value)),
  alignItems: (node, value) => node.setAlignItems(member(Align, value)),
  alignSelf: (node, value) => node.setAlignSelf(member(Align, value)),
  alignContent: (node, value) => node.setAlignContent(member(Align, value)),
  flexWrap: (node, value) => node.setFlexWrap(value === 'nowrap' ? Wrap.NoWrap : member(Wrap, value)),
  overflow: (node, value) => node.setOverflow(member(Overflow, value)),
  position: (node, value) => node.setPositionType(member(PositionType, value)),
  display: (node, value) => node.setDisplay(member(Display, value)),
  direction: (node, value) => node.setDirection(value === 'rtl' ? Direction.RTL : Direction.LTR),
  boxSizing: (node, value) => node.setBoxSizing(member(BoxSizing, value)),
  flex: (node, value) => node.setFlex(value),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  width: (node, value) => node.setWidth(value),
  height: (node, value) => node.setHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  maxHeight: (node, value) => node.setMaxHeight(value),
};

const edges = {
  '': Edge.All,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Left: Edge.Left,
  Right: Edge.Right,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Block: Edge.Vertical,
  BlockStart: Edge.Top,
  BlockEnd: Edge.Bottom,
  Inline: Edge.Horizontal,
  InlineStart: Edge.Start,
  InlineEnd: Edge.End,
};

for (const [name, edge] of Object.entries(edges)) {
  const inset: Setter = (node, value) => node.setPosition(edge, value);
  setters[`margin${name}`] = (node, value) => node.setMargin(edge, value);
  setters[`padding${name}`] = (node, value) => node.setPadding(edge, value);
  setters[`border${name}Width`] = (node, value) => node.setBorder(edge, value);
  setters[`inset${name}`] = inset;
  if (edge <= Edge.End && name) setters[name.toLowerCase()] = inset;
}

const config = Yoga.Config.create();
// React Native keeps old faults of Yoga (YogaLayoutableShadowNode.cpp): a percentage of an absolute view, for one, is
// taken of what its parent's padding leaves.
config.setErrata(Errata.All);
config.setPointScaleFactor(3);

/** Lays out native views as a phone does. */
export function layOut(views: NativeView[], phone: PhoneSettings): TextBox[] {
  const nodes = new Map<NativeView, Node>();
  const root = Yoga.Node.createWithConfig(config);
  root.setWidth(phone.width);
  root.setHeight(screenHeight);
  for (const [index, view] of views.entries()) root.insertChild(nodeOf(view), index);
  root.calculateLayout(phone.width, screenHeight, Direction.LTR);
  const boxes = views.map((view) => boxOf(view, 0, 0));
  root.freeRecursive();
  return boxes;

  function nodeOf(view: NativeView) {
    const node = Yoga.Node.createWithConfig(config);
    nodes.set(view, node);
    for (const name in view.props) {
      const value = view.props[name];
      if (value != null) setters[name]?.(node, value as never);
    }
    if (view.name === 'RCTModalHostView') {
      node.setPositionType(PositionType.Absolute);
      node.setWidth(phone.width);
      node.setHeight(screenHeight);
    }
    if (isText(view))
      node.setMeasureFunc((width, mode) =>
        textFit(view, mode ? width : Number.POSITIVE_INFINITY, phone, inlineSize),
      );
    else if (!isDrawing(view))
      for (const [index, child] of view.children.entries()) node.insertChild(nodeOf(child), index);
    return node;
  }

  /** Of a view within a text, which is laid out by itself. */
  function inlineSize(view: NativeView) {
    const node = nodeOf(view);
    node.calculateLayout(undefined, undefined, Direction.LTR);
    const size = node.getComputedLayout();
    node.freeRecursive();
    return size;
  }

  function boxOf(view: NativeView, x: number, y: number): TextBox {
    const node = nodes.get(view)!;
    const { left, top, width, height } = node.getComputedLayout();
    const box: TextBox = { view, x: x + left, y: y + top, left, top, width, height, children: [] };
    if (isText(view)) {
      const around = [Edge.Left, Edge.Right].reduce(
        (sum, edge) => sum + node.getComputedPadding(edge) + node.getComputedBorder(edge),
        0,
      );
      box.text = textFit(view, width - around + 0.5, phone, inlineSize);
    } else if (!isDrawing(view)) box.children = view.children.map((child) => boxOf(child, box.x, box.y));
    return box;
  }
}

export const isField = ({ name }: NativeView) => /TextInput/.test(name);
const isText = (view: NativeView) => view.name === 'RCTText' || isField(view);
const isDrawing = ({ name }: NativeView) => name.startsWith('RNSVG');
