import { Art, boxOf, frame, group, LINE, melt, unique } from './art';
import { type Colour, darker, hex, lighter, mix } from './palette';
import { line, oval, type Point, path, poly, rect, ring } from './shapes';

/** A picture of a place as a card: round corners and the line round it. */
export function card(art: Art, round = 28): Art {
  const { left, top } = art.box,
    { width, height } = art,
    id = unique();
  const edge = (more: string) =>
    `<rect x="${left}" y="${-top}" width="${width}" height="${height}" rx="${round}" ${more}/>`;
  return new Art(
    art.ink().box,
    `<clipPath id="${id}">${edge('')}</clipPath><g clip-path="url(#${id})">${art.ink().svg}</g>${edge(`fill="none" stroke="${hex('ink')}" stroke-width="${LINE}"`)}`,
    'done',
  ).pad(LINE / 2);
}

/** Parts of a place: they melt into it and get no lines of their own. */
const scene = (width: number, height: number, ...parts: readonly Art[]): Art =>
  new Art(boxOf(width, height), parts.map((p) => p.svg).join('')).crop(width, height).plain();

/** A ground of two colours that run into each other, top to bottom. */
export function shade(width: number, height: number, top: Colour, bottom: Colour): Art {
  const id = `s${hex(top).slice(1)}${hex(bottom).slice(1)}`;
  return new Art(
    boxOf(width, height),
    `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${hex(top)}"/><stop offset="1" stop-color="${hex(bottom)}"/></linearGradient><rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" fill="url(#${id})"/>`,
  );
}

/** A hill or a heap: a soft mound on a flat base. */
export const mound = (width: number, height: number, colour: Colour): Art => {
  const w = width / 2,
    h = height / 2;
  return path(
    `M${-w} ${h}C${-w * 0.62} ${h} ${-w * 0.52} ${-h} 0 ${-h}S${w * 0.62} ${h} ${w} ${h}Z`,
    width,
    height,
    colour,
  );
};

export function cloud(width: number, colour: Colour = 'white'): Art {
  const k = width / 200;
  const puffs = (c: Colour, dy: number) =>
    group(
      oval(92, 78, c).at(-44, dy - 8),
      oval(104, 100, c).at(6, dy + 8),
      oval(84, 70, c).at(54, dy - 10),
      rect(184, 52, c, 26).at(2, dy - 22),
    );
  return group(puffs(darker(colour, 0.12), -5), puffs(colour, 0))
    .centre()
    .scale(k);
}

/** Water with ripples; `ice` freezes it. */
export function water(width: number, height: number, { ice = false, colour = 'sea' as Colour } = {}): Art {
  const marks: Art[] = [];
  if (ice) {
    for (const [x, w] of [
      [-0.34, 0.1],
      [-0.2, 0.04],
      [0.16, 0.14],
    ] as const)
      marks.push(
        poly(
          [
            [x * width, height / 2],
            [(x + w) * width, height / 2],
            [(x + w) * width - height * 0.42, -height / 2],
            [x * width - height * 0.42, -height / 2],
          ],
          '#EFFAFF',
        ),
      );
    marks.push(
      line(
        [
          [width * 0.02, height * 0.2],
          [width * 0.1, height * 0.04],
          [width * 0.05, -height * 0.08],
          [width * 0.18, -height * 0.24],
        ],
        3,
        '#8CC9E6',
      ),
      line(
        [
          [width * 0.1, height * 0.04],
          [width * 0.26, height * 0.02],
          [width * 0.34, -height * 0.06],
        ],
        3,
        '#8CC9E6',
      ),
      line(
        [
          [-width * 0.34, -height * 0.2],
          [-width * 0.22, -height * 0.28],
          [-width * 0.16, -height * 0.4],
        ],
        3,
        '#8CC9E6',
      ),
      rect(width, 14, 'white', 7).at(0, height / 2 - 5),
    );
  } else
    for (let y = height / 2 - 22, i = 0; y > -height / 2 + 8; y -= 34, i++)
      for (let x = -width / 2 + 24 + (i % 2) * 46; x < width / 2 - 50; x += 104)
        marks.push(
          line(
            [
              [x, y],
              [x + 10, y + 7],
              [x + 20, y],
              [x + 30, y + 7],
              [x + 40, y],
            ],
            5,
            lighter(colour, 0.5),
            { curve: true },
          ),
        );
  return scene(
    width,
    height,
    shade(width, height, ice ? '#CDEBFA' : colour, ice ? '#A9DBF3' : darker(colour, 0.06)),
    ...marks,
  );
}

export type Place =
  'meadow' | 'beach' | 'street' | 'night' | 'snow' | 'room' | 'classroom' | 'hills' | 'space' | 'palace';
/** A place to put things in. The ground begins at `ground` of the height, from below. */
export function place(kind: Place, width: number, height: number, ground = 0.32): Art {
  const g = height * ground,
    gy = -height / 2 + g / 2,
    horizon = -height / 2 + g;
  const sky = (a: Colour, b: Colour) => shade(width, height, a, b);
  const stars = () => {
    const out: Art[] = [];
    for (let i = 0; i < 26; i++) {
      const x = ((i * 137) % 100) / 100 - 0.5,
        y = ((i * 71) % 100) / 100;
      out.push(oval(i % 3 ? 4 : 7, i % 3 ? 4 : 7, 'lemon').at(x * width * 0.96, horizon + 12 + y * (height - g - 24)));
    }
    return out;
  };
  switch (kind) {
    case 'meadow':
      return scene(
        width,
        height,
        sky('sky', 'skyLow'),
        mound(width * 0.7, height * 0.2, 'meadow').at(-width * 0.28, horizon + height * 0.08),
        rect(width, g, 'meadow').at(0, gy),
        rect(width, 8, lighter('meadow', 0.4)).at(0, horizon - 4),
        ...tufts(width, g, horizon, 'meadowDeep'),
      );
    case 'hills':
      return scene(
        width,
        height,
        sky('sky', 'skyLow'),
        mound(width * 0.9, height * 0.5, mix('meadow', 'sky', 0.45)).at(-width * 0.3, horizon + height * 0.16),
        mound(width * 0.8, height * 0.36, mix('meadow', 'sky', 0.25)).at(width * 0.3, horizon + height * 0.1),
        rect(width, g, 'meadow').at(0, gy),
        ...tufts(width, g, horizon, 'meadowDeep'),
      );
    case 'beach':
      return scene(
        width,
        height,
        sky('sky', 'skyLow'),
        water(width, height * 0.2).at(0, horizon + height * 0.07),
        rect(width, g, 'sand').at(0, gy),
        line(
          [
            [-width / 2, horizon],
            [-width / 4, horizon + 10],
            [0, horizon],
            [width / 4, horizon - 8],
            [width / 2, horizon],
          ],
          12,
          'white',
          { curve: true },
        ),
        ...tufts(width, g, horizon - 10, 'sandDeep', true),
      );
    case 'snow':
      return scene(
        width,
        height,
        sky('#CFE3F7', '#EEF6FC'),
        mound(width * 0.8, height * 0.3, '#E3EFF9').at(width * 0.2, horizon + height * 0.1),
        rect(width, g, 'snow').at(0, gy),
      );
    case 'street':
      return scene(
        width,
        height,
        sky('sky', 'skyLow'),
        ...houses(width, height - g, horizon, false),
        rect(width, g, 'road').at(0, gy),
        rect(width, 14, 'lilac').at(0, horizon - 7),
        ...dashes(width, gy),
      );
    case 'night':
      return scene(
        width,
        height,
        sky('dusk', 'duskLow'),
        ...stars(),
        ...houses(width, height - g, horizon, true),
        rect(width, g, '#6D6791').at(0, gy),
        rect(width, 14, '#8A84AE').at(0, horizon - 7),
        ...dashes(width, gy, '#B9B3D6'),
      );
    case 'space':
      return scene(width, height, sky('#2C2A5C', '#57509A'), ...stars());
    case 'room':
      return scene(
        width,
        height,
        rect(width, height, 'wall'),
        ...stripes(width, height, 'wall'),
        rect(width, g, 'floor').at(0, gy),
        rect(width, 14, 'paper').at(0, horizon + 5),
        ...boards(width, g, horizon),
      );
    case 'classroom':
      return scene(
        width,
        height,
        rect(width, height, 'wallGreen'),
        rect(width, g, 'floor').at(0, gy),
        rect(width, 14, 'paper').at(0, horizon + 5),
        ...boards(width, g, horizon),
        blackboard(width * 0.62, height * 0.34)
          .ink()
          .at(0, horizon + (height - g) * 0.56),
      );
    case 'palace':
      return scene(
        width,
        height,
        shade(width, height, '#F7C9B4', '#FBE3CF'),
        ...[-0.44, 0.44].map((x) => rect(34, height, 'red').at(x * width, 0)),
        rect(width, g, '#E8B98E').at(0, gy),
        rect(width, 12, 'gold').at(0, horizon),
        rect(width, 30, 'teal').at(0, height / 2 - 15),
        rect(width, 8, 'gold').at(0, height / 2 - 33),
      );
  }
}
const tufts = (width: number, g: number, horizon: number, colour: Colour, dots = false) =>
  [0.08, 0.27, 0.46, 0.66, 0.88].map((x, i) => {
    const px = (x - 0.5) * width,
      py = horizon - g * (0.3 + ((i * 37) % 50) / 100);
    return dots
      ? oval(10, 5, colour).at(px, py)
      : line(
          [
            [px - 9, py + 9],
            [px, py],
            [px + 2, py + 13],
            [px + 4, py],
            [px + 13, py + 8],
          ],
          4,
          colour,
        );
  });
const dashes = (width: number, y: number, colour: Colour = 'white') =>
  Array.from({ length: Math.ceil(width / 90) }, (_, i) => rect(46, 8, colour, 4).at(-width / 2 + 45 + i * 90, y - 6));
const stripes = (width: number, height: number, colour: Colour) =>
  Array.from({ length: Math.ceil(width / 80) }, (_, i) =>
    rect(34, height, lighter(colour, 0.32)).at(-width / 2 + 40 + i * 80, 0),
  );
const boards = (width: number, g: number, horizon: number) =>
  [0.36, 0.72].map((s) => rect(width, 3, mix('floor', 'floorDeep', 0.6)).at(0, horizon - g * s));
const houses = (width: number, room: number, horizon: number, night: boolean) => {
  const tones: Colour[] = night ? ['#4B4784', '#565193', '#454079'] : ['#C9DFF0', '#D8E6F3', '#BCD6EA'];
  return Array.from({ length: Math.ceil(width / 92) }, (_, i) => {
    const h = room * (0.34 + ((i * 53) % 34) / 100),
      x = -width / 2 + 46 + i * 92,
      panes: Art[] = [];
    for (let r = 0; r * 34 < h - 44; r++)
      for (const c of [-14, 14])
        panes.push(
          rect(14, 17, night ? ((r * 3 + i + c) % 4 ? '#6E68A8' : '#F5E08A') : '#F3F8FC', 3).at(
            x + c,
            horizon + h - 24 - r * 34,
          ),
        );
    return group(rect(84, h, tones[i % 3]!, 6).at(x, horizon + h / 2), ...panes);
  });
};

export const blackboard = (width: number, height: number): Art =>
  group(
    rect(width, height, 'wood', 10),
    rect(width - 18, height - 18, 'board', 5),
    rect(40, 7, 'white', 3).at(width * 0.3, -height / 2 + 11),
  );

/** One half of a pair of curtains, or a shower curtain. */
export function curtain(width: number, height: number, colour: Colour = 'rose'): Art {
  const folds = Math.max(3, Math.round(width / 34)),
    w = width / folds;
  const hem = Array.from({ length: folds }, () => `q${w / 2} 14 ${w} 0`).join('');
  const cloth = path(`M${-width / 2} ${-height / 2}V${height / 2 - 8}${hem}V${-height / 2}Z`, width, height, colour);
  return group(
    cloth,
    ...Array.from({ length: folds }, (_, i) =>
      rect(w * 0.36, height - 18, darker(colour, 0.13), 6).at(-width / 2 + w * (i + 0.82), 4),
    ),
    rect(width, 16, darker(colour, 0.22), 4).at(0, height / 2 - 8),
  );
}
/** A rod with rings or knobs. */
export const rod = (length: number, colour: Colour = 'wood'): Art =>
  group(
    rect(length - 20, 12, colour, 6),
    oval(26, 26, darker(colour, 0.15)).at(-length / 2 + 13, 0),
    oval(26, 26, darker(colour, 0.15)).at(length / 2 - 13, 0),
  );

export function window(width: number, height: number, view: Colour | Art = 'sky'): Art {
  const inside =
    typeof view === 'string' ? rect(width - 24, height - 24, view as Colour) : frame(width - 24, height - 24, view);
  return melt(
    rect(width, height, 'white', 12),
    inside,
    rect(9, height - 20, 'white'),
    rect(width - 20, 9, 'white'),
    rect(width + 24, 16, 'lilac', 6).at(0, -height / 2 - 4),
  );
}

export function door(width: number, height: number, { open = false, colour = 'wood' as Colour } = {}): Art {
  const posts = group(
    rect(width + 26, height + 13, darker(colour, 0.28), 8).at(0, 6.5),
    rect(width, height, open ? '#5B4A63' : colour),
  );
  if (open)
    return group(
      posts,
      poly(
        [
          [-width / 2, height / 2],
          [-width * 0.16, height / 2 - height * 0.07],
          [-width * 0.16, -height / 2 - height * 0.03],
          [-width / 2, -height / 2],
        ],
        lighter(colour, 0.12),
      ),
      oval(11, 11, 'gold').at(-width * 0.23, -height * 0.03),
    ).boxed({
      left: -width / 2 - 13,
      right: width / 2 + 13,
      bottom: -height / 2 - height * 0.03,
      top: height / 2 + 13,
    });
  const leaf = (y: number, h: number) =>
    group(rect(width * 0.66, h, darker(colour, 0.14), 6), rect(width * 0.66 - 10, h - 10, lighter(colour, 0.12), 4)).at(
      0,
      y,
    );
  return group(
    posts,
    leaf(height * 0.23, height * 0.38),
    leaf(-height * 0.23, height * 0.38),
    oval(15, 15, 'gold').at(width * 0.4, 0),
  ).boxed({ left: -width / 2 - 13, right: width / 2 + 13, bottom: -height / 2 - height * 0.03, top: height / 2 + 13 });
}

export const table = (width: number, height: number, colour: Colour = 'wood'): Art =>
  group(
    ...[-1, 1].map((s) => rect(18, height - 18, darker(colour, 0.2), 5).at(s * (width / 2 - 28), -8)),
    rect(width - 40, 24, darker(colour, 0.12)).at(0, height / 2 - 30),
    rect(width, 22, lighter(colour, 0.12), 8).at(0, height / 2 - 11),
  );

export const shelf = (width: number, colour: Colour = 'wood'): Art =>
  group(
    ...[-1, 1].map((s) => rect(12, 26, darker(colour, 0.25), 4).at(s * width * 0.34, -16)),
    rect(width, 16, colour, 6),
  ).centre();

export function chest(width: number, { open = false } = {}): Art {
  const bands = (height: number, y: number) => [-66, 66].map((x) => rect(20, height, 'gold', 3).at(x, y));
  const box = group(
    rect(200, 96, 'wood', 12).at(0, -40),
    rect(200, 12, 'bark').at(0, 3),
    ...bands(96, -40),
    rect(200, 10, 'gold', 4).at(0, -84),
  );
  const lock = group(rect(40, 44, 'gold', 8), oval(12, 12, 'bark').at(0, 4), rect(6, 16, 'bark', 3).at(0, -5));
  const lid = path('M-100 35V-5C-100 -30 -78 -38 -60 -38H60C78 -38 100 -30 100 -5V35Z', 200, 73, 'wood');
  const coins = [
    [-68, 8],
    [-34, 12],
    [0, 9],
    [36, 12],
    [70, 8],
    [-52, 28],
    [-16, 34],
    [20, 33],
    [54, 27],
  ].map(([x, y]) => group(oval(44, 44, 'amber'), oval(32, 32, 'yellow')).at(x!, y!));
  const art = open
    ? group(
        poly(
          [
            [-92, 6],
            [92, 6],
            [112, 108],
            [-112, 108],
          ],
          'wood',
          14,
        ),
        poly(
          [
            [-80, 6],
            [80, 6],
            [94, 94],
            [-94, 94],
          ],
          'bark',
          8,
        ),
        ...[-84, 84].map((x) =>
          poly(
            [
              [x - 9, 6],
              [x + 9, 6],
              [x * 1.2 + 9, 112],
              [x * 1.2 - 9, 112],
            ],
            'gold',
          ),
        ),
        ...coins.reverse(),
        box,
        lock.at(0, -26),
      )
    : group(lid.at(0, 42), ...bands(72, 42), box, lock.at(0, -6));
  return art.scale(width / 200).centre();
}

/** A bed seen from above, so that a standing figure lies on it. */
export const bed = (width: number, height: number, colour: Colour = 'wood'): Art =>
  group(
    rect(width, height, colour, 18),
    rect(width, 34, darker(colour, 0.2), 14).at(0, height / 2 - 17),
    rect(width - 30, height - 54, 'white', 16).at(0, -8),
    rect(width * 0.56, height * 0.16, 'lilac', 20).at(0, height / 2 - 34 - height * 0.1),
  );

/** A quilt with a turned-down edge. */
export const quilt = (width: number, height: number, colour: Colour = 'blue'): Art => {
  const spots: Art[] = [];
  for (let y = -height / 2 + 34, r = 0; y < height / 2 - 56; y += 46, r++)
    for (let x = -width / 2 + (r % 2 ? 56 : 30); x < width / 2 - 16; x += 52)
      spots.push(oval(15, 15, lighter(colour, 0.55)).at(x, y));
  return group(rect(width, height, colour, 20), ...spots, rect(width, 40, 'smoke', 16).at(0, height / 2 - 20));
};

/** A lamp post with its arm to the right; `lit` gives the lamp a colour. */
export function lampPost(height: number, lit: Colour | undefined = undefined): Art {
  const k = height / 400;
  return group(
    rect(14, 372, 'coal', 6).at(-50, -14),
    rect(46, 18, 'coal', 6).at(-50, -191),
    line(
      [
        [-50, 160],
        [-46, 192],
        [0, 196],
        [36, 182],
      ],
      12,
      'coal',
      { curve: true },
    ),
    poly(
      [
        [16, 178],
        [56, 178],
        [70, 150],
        [2, 150],
      ],
      'stone',
      6,
    ),
    ...(lit ? [oval(48, 34, lit).at(36, 146)] : []),
  )
    .scale(k)
    .centre();
}

export function signpost(width: number, height: number, content: Art): Art {
  return group(
    rect(14, height, 'bark', 4),
    group(rect(width, height * 0.46, 'bark', 10), rect(width - 10, height * 0.46 - 10, 'tan', 7), content.centre()).at(
      0,
      height * 0.27,
    ),
  );
}

export { line, oval, type Point, path, poly, rect, ring };
