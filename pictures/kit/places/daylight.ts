/** The skies of places in the open air, and the light that they cast on the scenery. */

import { Art } from '../art';
import type { Content, Shape } from '../content';
import { type Colour, channelsOf, mix } from '../palette';
import { fill } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { above, block, coloured, dot, flanking, type Land, noise, type Place, strewn } from './land';

/** The colour for windows and lanterns: they light up in the evening and at night. */
export const GLASS: Colour = '#EDF8FE';

interface Light {
  readonly sky: readonly [high: Colour, low: Colour];
  readonly clouds: Colour;
  readonly stars?: boolean;
  /** Turns a colour as it is by day into the colour in this light. */
  readonly tone: (colour: Colour) => Colour;
}

/** Scenery under a coloured light, with its windows lit. `haze` is the share of that light which also fills the air. */
function lamplit(light: Colour, haze: number): Light['tone'] {
  const strengths = channelsOf(light);
  return (colour) => {
    if (colour === GLASS) return '#FFE9A0';
    const lit = channelsOf(colour).map((value, i) => Math.round((value * strengths[i]!) / 255));
    return mix(`#${lit.map((value) => value.toString(16).padStart(2, '0')).join('')}`, light, haze);
  };
}

const sunset = lamplit('#FFEBDC', 0.1);

/** The light of the evening. Blues take the violet of the sky: in the warm light alone they would turn grey. */
function dusky(colour: Colour): Colour {
  const [red = 0, green = 0, blue = 0] = channelsOf(colour);
  const isBlue = colour !== GLASS && blue - red > 14 && blue >= green;
  return isBlue ? mix(colour, '#B49BEA', 0.35) : sunset(colour);
}

/** Turns greens golden, and deep greens orange. Other colours stay. */
function withered(colour: Colour): Colour {
  const [red = 0, green = 0, blue = 0] = channelsOf(colour);
  const greenness = green - Math.max(red, blue);
  if (greenness < 6) return colour;
  return mix(
    colour,
    mix('#F7DE9A', '#F08F4E', Math.min(1, Math.max(0, (195 - red) / 75))),
    Math.min(0.9, greenness / 28),
  );
}

/** The lights of a place where nothing grows that autumn would change. */
export const timesOfDay = {
  day: { sky: ['#B9E5FC', '#F0FAFF'], clouds: '#FBFEFF', tone: (colour) => colour },
  morning: { sky: ['#D3E0FA', '#FFF1D2'], clouds: '#FFF4EE', tone: (colour) => mix(colour, '#FFF6D0', 0.16) },
  evening: { sky: ['#D3B8E8', '#FFD9A8'], clouds: '#FBD5D2', tone: dusky },
  night: { sky: ['#393A78', '#7A74B8'], clouds: '#5C5A9E', stars: true, tone: lamplit('#939BDA', 0.1) },
} satisfies Record<string, Light>;

/** The lights of a place with grass or trees. */
export const timesAndAutumn = {
  ...timesOfDay,
  autumn: { sky: ['#CBE7EE', '#FFF6E0'], clouds: '#FFFDF6', tone: withered },
} satisfies Record<string, Light>;

/** The kinds of cloud, each drawn in one colour and standing on the origin. */
const cloudShapes = {
  puffs: (colour: Colour) =>
    melt(block(0, 0, 210, 34, colour, 17), dot(-42, 34, 62, colour), dot(12, 44, 86, colour), dot(60, 28, 52, colour)),
  wisps: (colour: Colour) =>
    fill('M-140 0Q-112 -20 -78 -14Q-56 -44 -14 -30Q22 -48 54 -20Q96 -26 140 0Q0 12 -140 0Z', colour, 4),
  towers: (colour: Colour) =>
    melt(
      block(0, -30, 270, 40, colour, 20),
      dot(-70, 14, 80, colour),
      dot(-8, 44, 116, colour),
      dot(52, 22, 76, colour),
      dot(92, 6, 52, colour),
    ),
};

/** Makes a place in the open air. `scenery` draws it as it is by day, without the sky. */
export const outdoors = <Colouring extends string>(
  lights: Record<Colouring, Light>,
  clouds: keyof typeof cloudShapes,
  scenery: (land: Land) => Art[],
): Place<Colouring> =>
  coloured(lights, (land, light) => {
    const cloud = (i: number) => {
      const size = 0.55 + 0.45 * noise(i, land.seed);
      const share = (i + land.seed) % 2 ? 0.82 : 0.6;
      return cloudShapes[clouds](light.clouds)
        .scale(i % 2 ? -size : size, size)
        .at(0, land.top * (share + 0.1 * noise(i + 9, land.seed)));
    };
    return [
      above(land, ...light.sky),
      ...(light.stars ? stars(land, 60) : []),
      ...flanking(land, 20, ...steps(0, 5).map(cloud)),
      repainted(melt(...scenery(land)), light.tone),
    ];
  });

/** Small stars from the height `low` up to the top. */
export function stars(land: Land, low: number): Art[] {
  const sparkle = fill('M0 -7Q1 -1 7 0Q1 1 0 7Q-1 1 -7 0Q-1 -1 0 -7Z', '#F6EDB8');
  return strewn(land, low, land.top, 74, (i) => (i % 7 ? dot(0, 0, 2.5 + (i % 3), '#C9C6EE') : sparkle));
}

/** What a shape can be filled with. */
type Paint = NonNullable<Shape['fill']>;

/** A drawing of plain shapes with each of its colours passed through `tone`. Unlike a filter, this costs no bitmap. */
export function repainted(art: Art, tone: (colour: Colour) => Colour): Art {
  const toned = (paint: Paint): Paint => {
    if (typeof paint === 'string') return tone(paint);
    return 'stops' in paint ? { ...paint, colour: tone(paint.colour) } : [tone(paint[0]), tone(paint[1])];
  };
  const repaint = (content: Content): Content => {
    if (content.type === 'group') return { ...content, children: content.children.map(repaint) };
    if ('child' in content) return { ...content, child: repaint(content.child) };
    if (content.type !== 'shape') return content;
    const { fill: paint, stroke } = content;
    return {
      ...content,
      ...(paint && { fill: toned(paint) }),
      ...(stroke && { stroke: { ...stroke, colour: tone(stroke.colour) } }),
    };
  };
  return new Art(art.box, repaint(art.content), art.kind, art.hull, art.spots);
}
