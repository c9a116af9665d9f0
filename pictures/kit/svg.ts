// Turns a drawing into SVG that is cheap to render.
//
// Shapes cost the renderer little. Every filter, clip path and opacity costs it a bitmap of its own, and such a bitmap
// far outside the picture crashes it. So outlines are strokes wherever they can be, and each function here is given
// `view`, the area that can be seen in its own coordinates, to leave out what is invisible and clips that cut nothing.
import svgpath from 'svgpath';
import { type Art, sizeOf } from './art';
import { type Box, boxOf, contains, grown, intersection, overlaps, shifted, union } from './box';
import type { Clip, Content, Shade, Shape, Stroke } from './content';
import { idOf, rectAttributes, short } from './markup';
import { invert, type Matrix, transformBox, uniformScale } from './matrix';
import { type Colour, channelsOf, hex } from './palette';
import { drawingMarkup, sketchMarkup } from './sets';

/** The SVG document of a finished picture, outline included. `scale` is in pixels per design unit. */
export function svgDocument(recipe: Art, scale: number): string {
  const art = recipe.ink();
  const { width, height } = sizeOf(art);
  const { left, right, bottom, top } = art.box;
  const view = shifted(boxOf(width, height), (left + right) / 2, (bottom + top) / 2);
  const size = `width="${width * scale}" height="${height * scale}" viewBox="${view.left} ${-view.top} ${width} ${height}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${paint(art.content, view)}</svg>`;
}

function paint(content: Content, view: Box): string {
  if (!overlaps(content.bounds, view)) return '';
  switch (content.type) {
    case 'shape':
      return element(content);
    case 'drawing':
      return drawingMarkup(content);
    case 'sketch':
      return `<g fill="${hex(content.colour)}">${sketchMarkup(content)}</g>`;
    case 'group':
      return content.children.map((child) => paint(child, view)).join('');
    case 'transform':
      return transformed(content.matrix, view, (inner) => paint(content.child, inner));
    case 'outline':
      return silhouette(content.child, view, content.colour, content.width) + paint(content.child, view);
    case 'clip':
      return clipped(content, view);
    case 'fade':
      return `<g opacity="${content.opacity}">${paintForBitmap(content.child, view)}</g>`;
    case 'recolour':
      return filtered(content.child, view, content.filter, 2);
    case 'shade':
      return shaded(content, view);
  }
}

/** The content in one flat colour, `width` larger on every side: each of its shapes with a wide stroke round it. */
function silhouette(content: Content, view: Box, colour: Colour, width: number): string {
  if (!overlaps(grown(content.bounds, width), view)) return '';
  const blurred = () => blurredSilhouette(content, view, colour, width);
  const stroked = (shapes: string) =>
    `<g fill="${hex(colour)}" ${strokeAttributes({ colour, width: 2 * width })}>${closePaths(shapes)}</g>`;
  switch (content.type) {
    case 'shape': {
      const { geometry, fill, stroke } = content;
      // A wider stroke would leave flat ends without a line.
      if (stroke?.cap === 'butt') return blurred();
      const wider = { ...stroke, colour, width: (stroke?.width ?? 0) + 2 * width };
      return element({ ...content, stroke: wider, ...(fill && { fill: colour, geometry: closePaths(geometry) }) });
    }
    case 'drawing': {
      const markup = drawingMarkup(content);
      return canBeStroked(content.name, markup) ? stroked(markup.replace(/ (fill|opacity)="[^"]*"/g, '')) : blurred();
    }
    case 'sketch':
      return stroked(sketchMarkup(content));
    case 'group':
      return content.children.map((child) => silhouette(child, view, colour, width)).join('');
    case 'transform': {
      const scale = uniformScale(content.matrix);
      // A stretched stroke would be uneven.
      if (!scale) return blurred();
      return transformed(content.matrix, view, (inner) => silhouette(content.child, inner, colour, width / scale));
    }
    case 'outline':
      return silhouette(content.child, view, colour, width + content.width);
    case 'clip':
      // The line has to follow the cut, which no shape does.
      return blurred();
    case 'fade':
    case 'recolour':
      return silhouette(content.child, view, colour, width);
    case 'shade':
      return '';
  }
}

/**
 * Whether a drawing is made of visible fills alone. The wheelchair has an invisible speck, which a stroke makes a dot.
 */
const canBeStroked = (name: string, markup: string): boolean =>
  !/ (stroke|clip-path|filter|transform)=/.test(markup) && name !== 'motorized-wheelchair';

/** Closes every open subpath in some markup. A fill does that by itself, but a stroke would leave the last edge out. */
const closePaths = (markup: string): string =>
  markup.replace(/(?<=\bd=")[^"]+/g, (d) =>
    /[^z](m|$)/i.test(d)
      ? svgpath(d)
          .abs()
          .round(3)
          .toString()
          .replace(/(?<=[^Z])(?=M|$)/g, 'Z')
      : d,
  );

/** The silhouette of any content, at many times the cost of strokes: a blur whose faint edge is made solid. */
function blurredSilhouette(content: Content, view: Box, colour: Colour, width: number): string {
  // The renderer rounds channels down.
  const flat = channelsOf(colour).map((value) => `0 0 0 0 ${((value + 0.1) / 255).toFixed(4)}`);
  const blur = `<feGaussianBlur stdDeviation="${+(width * 0.6).toFixed(4)}"/>`;
  // At `width` from a straight edge the blur leaves an alpha of 0.048, which this maps to one half.
  const solid = `<feColorMatrix values="${flat.join(' ')} 0 0 0 48 -1.794"/>`;
  return filtered(content, view, blur + solid, 2 * width);
}

/** The content through a filter that reads and writes up to `margin` beyond it. */
function filtered(content: Content, view: Box, primitives: string, margin: number): string {
  const wider = grown(view, margin);
  const region = rectAttributes(intersection(grown(content.bounds, margin), wider));
  const id = idOf(region + primitives);
  const filter = `<filter id="${id}" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB" ${region}>${primitives}</filter>`;
  return `${filter}<g filter="url(#${id})">${paint(content, wider)}</g>`;
}

/**
 * What the child covers and its copy further up and to the left does not. The renderer moves that copy along the edges
 * of the picture, so the light comes from the upper left however the child is turned or mirrored.
 */
function shaded({ child, colour, opacity, depth }: Shade, view: Box): string {
  const copy = `<feOffset in="SourceAlpha" dx="${-depth[0]}" dy="${-depth[1]}" result="lit"/>`;
  const flood = `<feFlood flood-color="${hex(colour)}" flood-opacity="${opacity}"/>`;
  const cut = '<feComposite in2="SourceAlpha" operator="in"/><feComposite in2="lit" operator="out"/>';
  return filtered(child, view, copy + flood + cut, Math.max(...depth) + 2);
}

function clipped({ bounds, radius, child }: Clip, view: Box): string {
  // The whole view, since a clip inside this one may have the same bounds and has to cut there.
  if (radius === 0 && (contains(bounds, view) || contains(bounds, child.bounds))) return paint(child, view);
  const visible = intersection(bounds, view);
  const window = `<rect ${rectAttributes(bounds)} rx="${radius}"/>`;
  const id = idOf(window);
  return `<clipPath id="${id}">${window}</clipPath><g clip-path="url(#${id})">${paintForBitmap(child, visible)}</g>`;
}

/**
 * Paints content that goes into a bitmap of its own. Where that bitmap would reach more than a picture's size beyond
 * the view, the renderer loses the bitmaps nested in it; a filter that changes nothing then limits it to the view.
 */
function paintForBitmap(content: Content, view: Box): string {
  const safe = grown(view, view.right - view.left, view.top - view.bottom);
  return contains(safe, unclippedBounds(content)) ? paint(content, view) : filtered(content, view, '<feOffset/>', 2);
}

/** The bounds that the content would have without its clips. The renderer sizes its bitmaps by these. */
function unclippedBounds(content: Content): Box {
  if (content.type === 'group') return union(content.children.map(unclippedBounds));
  if (content.type === 'transform') return transformBox(content.matrix, unclippedBounds(content.child));
  return 'child' in content ? unclippedBounds(content.child) : content.bounds;
}

/** Wraps markup in a transform. `markup` receives the view in the coordinates inside the transform. */
function transformed(matrix: Matrix, view: Box, markup: (view: Box) => string): string {
  const [a, b, c, d, e, f] = matrix;
  const yDown = [a, -b, -c, d, e, -f].map((value) => +value.toFixed(4));
  return `<g transform="matrix(${yDown.join(' ')})">${markup(transformBox(invert(matrix), view))}</g>`;
}

function element({ tag, geometry, text = '', fill, stroke }: Shape): string {
  const withFill = (value: string) =>
    `<${tag} ${geometry} fill="${value}"${stroke ? ` ${strokeAttributes(stroke)}` : ''}>${text}</${tag}>`;
  if (typeof fill !== 'object') return withFill(fill ? hex(fill) : 'none');
  if ('stops' in fill) {
    const stops = fill.stops
      .map(
        ([at, opacity]) =>
          `<stop offset="${+at.toFixed(3)}" stop-opacity="${+opacity.toFixed(3)}" stop-color="${hex(fill.colour)}"/>`,
      )
      .join('');
    const id = idOf(stops);
    return `<radialGradient id="${id}">${stops}</radialGradient>${withFill(`url(#${id})`)}`;
  }
  const stops = `<stop stop-color="${hex(fill[0])}"/><stop offset="1" stop-color="${hex(fill[1])}"/>`;
  const id = idOf(stops);
  return `<linearGradient id="${id}" x2="0" y2="1">${stops}</linearGradient>${withFill(`url(#${id})`)}`;
}

function strokeAttributes({ colour, width, cap = 'round', join = 'round', dash = [] }: Stroke): string {
  const dashes = dash.length > 0 ? ` stroke-dasharray="${dash.join(' ')}"` : '';
  return `stroke="${hex(colour)}" stroke-width="${short(width)}" stroke-linecap="${cap}" stroke-linejoin="${join}"${dashes}`;
}
