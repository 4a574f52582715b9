import { drawPicture } from '../../standin/cloud/pictures';
import { family } from '../../standin/headless/fonts';
import { isField, type TextBox } from '../../standin/headless/layout';
import type { NativeView } from '../../standin/headless/surface';
import { holds } from '../../standin/headless/touch';
import type { PhoneSettings } from '../../standin/phoneSettings';
import { shown } from './views';

type Props = NativeView['props'];
type Rules = Record<string, unknown>;
/** What a view takes from those that hold it. */
type Around = { direction: unknown; system: PhoneSettings['system'] };

/** A web page that shows native views where the phone has them, in its pixels: a browser fills no part of one. */
export const drawing = (boxes: TextBox[], { system }: PhoneSettings) => `<!doctype html>
<meta charset="utf-8">
<style>html { zoom: 3; text-rendering: geometricPrecision } body { margin: 0; font-family: ${family} }
div, svg { position: absolute; box-sizing: border-box } iframe { width: 100%; height: 100%; border: 0 }</style>
${shown(boxes)
  .map((box) => draw(box, { x: 0, y: 0 }, { direction: 'ltr', system }))
  .join('')}`;

function draw(box: TextBox, origin: { x: number; y: number }, around: Around): string {
  const { view, x, y, width, height } = box;
  const { name, props } = view;
  const { system } = around;
  const direction = props.direction ?? around.direction;
  const [left, right] = direction === 'rtl' ? ['End', 'Start'] : ['Start', 'End'];
  // Android changes the sides of a border with the reading direction (BorderInsets.kt).
  const [atLeft, atRight] =
    direction === 'rtl' && system === 'android' ? ['Right', 'Left'] : ['Left', 'Right'];
  const edge = (side: string) => Number(props[`border${side}Width`] ?? props.borderWidth ?? 0);
  const rules = {
    left: points(x - origin.x),
    top: points(y - origin.y),
    width: points(width),
    height: points(height),
    background: color(props.backgroundColor),
    opacity: props.opacity,
    isolation: holds(view) && 'isolate',
    'z-index': name === 'RCTModalHostView' ? 1e6 : props.zIndex,
    overflow: ((props.overflow && props.overflow !== 'visible') || /ScrollView$/.test(name)) && 'hidden',
    'border-radius': [`Top${left}`, `Top${right}`, `Bottom${right}`, `Bottom${left}`]
      .map((corner) => points(props[`border${corner}Radius`] ?? props.borderRadius ?? 0))
      .join(' '),
    ...bordersOf(props, { top: ['Top'], right: [right, atRight], bottom: ['Bottom'], left: [left, atLeft] }),
    direction,
    transform: transformOf(props),
    'box-shadow': shadowOf(props.boxShadow),
    ...(name === 'RCTImageView' && pictureOf(props)),
  };
  const scrolled = (props.contentOffset ?? { x: 0, y: 0 }) as { x: number; y: number };
  const inner = {
    x: x + (edge(left) || edge('Left')) + scrolled.x,
    y: y + edge('Top') + scrolled.y,
  };
  const children = shown(box.children).map((child) => draw(child, inner, { direction, system }));
  return `<div style="${css(rules)}">${contentOf(box, direction)}${children.join('')}</div>`;
}

/** What a view holds beside other views. */
function contentOf(box: TextBox, direction: unknown) {
  const { name, props } = box.view;
  if (box.text) return words(box, direction);
  if (name.startsWith('RNSVGSvg')) return vectors(box);
  const { html } = (props.newSource ?? {}) as { html?: string };
  return html ? `<iframe sandbox srcdoc="${escaped(html)}"></iframe>` : '';
}

const escaped = (text: unknown) =>
  String(text ?? '').replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const css = (rules: Rules) =>
  escaped(
    Object.entries(rules)
      .filter(([, value]) => value != null && value !== '' && value !== false)
      .map(([name, value]) => `${name}:${value}`)
      .join(';'),
  );

const points = (value: unknown) => (typeof value === 'number' ? `${value}px` : value);

/** A phone gets its colours as numbers: alpha, red, green, blue. */
function color(value: unknown) {
  if (typeof value !== 'number') return value as string | undefined;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((shift) => (value >>> shift) & 255);
  return `rgba(${red},${green},${blue},${alpha / 255})`;
}

/** A side may go by several names, of which the first that is given counts. */
function bordersOf(props: Props, sides: Record<string, string[]>): Rules {
  const borders = Object.entries(sides).map(([side, names]) => {
    const own = (what: string) =>
      [...names.map((name) => `border${name}${what}`), `border${what}`]
        .map((key) => props[key])
        .find((value) => value != null);
    const width = own('Width');
    return [
      `border-${side}`,
      width && `${points(width)} ${props.borderStyle ?? 'solid'} ${color(own('Color') ?? '#000')}`,
    ];
  });
  return Object.fromEntries(borders);
}

const transformOf = ({ transform }: Props) =>
  (Array.isArray(transform) ? (transform as object[]) : [])
    .flatMap((step) => Object.entries(step))
    .map(([name, by]) => `${name}(${/^translate/.test(name) ? points(by) : by})`)
    .join(' ');

interface Shadow {
  offsetX: number;
  offsetY: number;
  blurRadius?: number;
  spreadDistance?: number;
  color?: unknown;
}

const shadowOf = (shadows: unknown) =>
  (Array.isArray(shadows) ? (shadows as Shadow[]) : [])
    .map(({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color: ink }) =>
      [offsetX, offsetY, blurRadius, spreadDistance]
        .map(points)
        .concat(color(ink) ?? '#000')
        .join(' '),
    )
    .join();

function pictureOf({ source, resizeMode = 'cover' }: Props): Rules {
  const [{ uri = '' } = {}] = (source ?? []) as { uri?: string }[];
  const picture = drawPicture(uri);
  const address = picture ? `data:image/svg+xml,${encodeURIComponent(picture)}` : uri;
  const size = resizeMode === 'stretch' ? '100% 100%' : resizeMode;
  return { background: /^data:/.test(address) && `url("${address}") center/${size} no-repeat` };
}

const opposite: Record<string, string> = { left: 'right', right: 'left' };

function words({ view, text, width, height }: TextBox, direction: unknown) {
  const { props } = view;
  const field = isField(view);
  const align = (props.textAlign ?? (field ? undefined : 'left')) as string;
  const pad = (side: string, way: string) =>
    Number(props[`padding${side}`] ?? props[`padding${way}`] ?? props.padding ?? 0);
  const [start, end] = [pad('Start', 'Horizontal'), pad('End', 'Horizontal')];
  const line = field && !props.multiline ? height : text!.height / text!.lines;
  const rules = {
    position: 'absolute',
    left: points(start),
    top: points(field && !props.multiline ? 0 : pad('Top', 'Vertical')),
    width: points(width - start - end + 0.6),
    font: `${props.fontWeight ?? 400} ${Number(props.fontSize ?? 14) * text!.scale}px/${line}px ${family}`,
    color: color(field && !props.text ? props.placeholderTextColor : props.color),
    'text-decoration': props.textDecorationLine,
    // Of texts, but not of fields, phones turn it with the reading direction.
    'text-align': direction === 'rtl' && !field ? (opposite[align] ?? align) : align,
    // Phones take the direction of a text from its first letter.
    'unicode-bidi': !field && 'plaintext',
    'white-space': 'pre-wrap',
    'overflow-wrap': 'anywhere',
    ...(props.numberOfLines != null && {
      display: '-webkit-box',
      overflow: 'hidden',
      '-webkit-line-clamp': props.numberOfLines,
      '-webkit-box-orient': 'vertical',
    }),
  };
  const typed = props.secureTextEntry ? String(props.text ?? '').replace(/./g, '•') : props.text;
  const content = field ? escaped(typed || props.placeholder) : view.children.map(run).join('');
  return `<span style="${css(rules)}">${content}</span>`;

  function run({ name, props, children }: NativeView): string {
    if (name === 'RCTRawText') return escaped(props.text);
    const size = props.fontSize && Number(props.fontSize) * text!.scale;
    const look = {
      'font-size': points(size),
      'font-weight': props.fontWeight,
      color: color(props.color),
      'text-decoration': props.textDecorationLine,
    };
    return `<span style="${css(look)}">${children.map(run).join('')}</span>`;
  }
}

function vectors({ view: { props, children }, width, height }: TextBox) {
  const { minX = 0, minY = 0, vbWidth, vbHeight, align } = props;
  const box = vbWidth ? `viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}"` : '';
  const fit = align === 'none' ? 'preserveAspectRatio="none"' : '';
  return `<svg width="${width}" height="${height}" ${box} ${fit} style="left:0;top:0">${children.map(shape).join('')}</svg>`;
}

const caps = ['butt', 'round', 'square'];
const joins = ['miter', 'round', 'bevel'];
const kept = [
  'd',
  'cx',
  'cy',
  'r',
  'rx',
  'ry',
  'x',
  'y',
  'x1',
  'x2',
  'y1',
  'y2',
  'fx',
  'fy',
  'width',
  'height',
  'opacity',
];

function shape({ name, props, children }: NativeView): string {
  const tag = name.replace(/^RNSVG(.)/, (_, first) => first.toLowerCase()).replace('group', 'g');
  const own = (props.propList ?? []) as string[];
  const attributes = {
    ...Object.fromEntries(kept.map((key) => [key, props[key]])),
    id: props.name,
    fill: own.includes('fill') ? paint(props.fill) : undefined,
    stroke: own.includes('stroke') ? paint(props.stroke) : undefined,
    'stroke-width': props.strokeWidth,
    'stroke-linecap': caps[props.strokeLinecap as number],
    'stroke-linejoin': joins[props.strokeLinejoin as number],
    'stroke-dasharray': props.strokeDasharray,
    'stroke-dashoffset': props.strokeDashoffset,
    'fill-rule': props.fillRule === 0 ? 'evenodd' : undefined,
    transform: props.matrix && `matrix(${props.matrix})`,
    ...(/Gradient$/.test(name) && { gradientUnits: props.gradientUnits ? 'userSpaceOnUse' : undefined }),
    ...(name === 'RNSVGRadialGradient' && { r: props.rx, rx: undefined, ry: undefined }),
  };
  const stops = ((props.gradient ?? []) as number[]).flatMap((offset, index, all) =>
    index % 2 ? [] : [`<stop offset="${offset}" stop-color="${color(all[index + 1])}"/>`],
  );
  const written = Object.entries(attributes)
    .filter(([, value]) => value != null)
    .map(([key, value]) => `${key}="${escaped(value)}"`);
  return `<${tag} ${written.join(' ')}>${stops.join('')}${children.map(shape).join('')}</${tag}>`;
}

interface Brush {
  type: number;
  payload?: unknown;
  brushRef?: string;
}

function paint(value: unknown) {
  const { type, payload, brushRef } = (value ?? {}) as Partial<Brush>;
  if (type === 0) return color(payload);
  return type === 1 ? `url(#${brushRef})` : 'none';
}
