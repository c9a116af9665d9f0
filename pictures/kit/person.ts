import { Art, type Box } from './art';
import { type Drawing, draw } from './draw';
import { type Colour, darker, hex, lighter, mix } from './palette';

export type Face =
  | 'smile'
  | 'happy'
  | 'calm'
  | 'sad'
  | 'cry'
  | 'angry'
  | 'shock'
  | 'sleep'
  | 'wink'
  | 'love'
  | 'strain'
  | 'worry'
  | 'sick'
  | 'sly'
  | 'shy'
  | 'whistle'
  | 'hot'
  | 'mouthless'
  | 'none';
export type Pose =
  | 'stand'
  | 'wave'
  | 'cheer'
  | 'hips'
  | 'shrug'
  | 'point'
  | 'give'
  | 'carry'
  | 'lift'
  | 'run'
  | 'walk'
  | 'sit'
  | 'jump'
  | 'bow'
  | 'hug'
  | 'back';
export type Hair =
  | 'short'
  | 'tuft'
  | 'side'
  | 'curly'
  | 'long'
  | 'bob'
  | 'pigtails'
  | 'bun'
  | 'ponytail'
  | 'updo'
  | 'topknot'
  | 'balding'
  | 'none';
export type Clothes =
  'shirt' | 'shorts' | 'dress' | 'suit' | 'robe' | 'gown' | 'coat' | 'vest' | 'trunks' | 'pyjamas' | 'none';

export type Extra =
  | 'glasses'
  | 'moustache'
  | 'beard'
  | 'tie'
  | 'apron'
  | 'belly'
  | 'scarf'
  | 'stripes'
  | 'flower'
  | 'darkEyes'
  | 'spots'
  | 'mask'
  | 'badge'
  | 'beads';

export interface Look {
  face?: Face;
  pose?: Pose;
  hair?: Hair;
  hairColour?: Colour;
  clothes?: Clothes;
  colour?: Colour;
  /** Trousers, shorts, belt. */
  second?: Colour;
  /** A hat of the house, or a drawing on the head: `👑`, `🎩`, `🎓`. */
  hat?: 'imperial' | 'helmet' | 'cap' | 'chef' | 'straw' | Drawing;
  /** A drawing in the right hand of the picture. */
  hold?: Drawing;
  extra?: readonly Extra[];
  /** Only this part, in the place and size it has on the whole figure. */
  only?: 'head' | 'body' | 'hair' | 'hat';
}

interface Member extends Look {
  child?: boolean;
  fur?: Colour;
  muzzle?: Colour;
  ears?: 'flop' | 'point' | 'long' | 'round' | 'wool' | 'pig' | 'side';
}
/** The cast: who plays in the game, and how they always look. */
export const cast = {
  boy: { child: true, hair: 'tuft', clothes: 'shorts', colour: 'blue', second: 'navy' },
  girl: { child: true, hair: 'pigtails', clothes: 'dress', colour: 'rose' },
  kid: { child: true, hair: 'short', hairColour: 'brownHair', clothes: 'shorts', colour: 'lime', second: 'bark' },
  baby: { child: true, hair: 'none', clothes: 'vest', colour: 'lemon', second: 'white' },
  man: { hair: 'side', clothes: 'shirt', colour: 'teal', second: 'coal' },
  woman: { hair: 'long', clothes: 'dress', colour: 'purple' },
  lady: { hair: 'bob', hairColour: 'brownHair', clothes: 'dress', colour: 'orange' },
  uncle: { hair: 'balding', clothes: 'vest', colour: 'white', second: 'navy', extra: ['moustache', 'belly'] },
  grandpa: {
    hair: 'balding',
    hairColour: 'hairGrey',
    clothes: 'shirt',
    colour: 'tan',
    second: 'bark',
    extra: ['moustache', 'glasses'],
  },
  grandma: { hair: 'bun', hairColour: 'hairGrey', clothes: 'dress', colour: 'plum', extra: ['glasses'] },
  teacher: { hair: 'bun', clothes: 'suit', colour: 'navy', extra: ['glasses'] },
  boss: { hair: 'side', clothes: 'suit', colour: 'coal', extra: ['tie'] },
  doctor: { hair: 'short', clothes: 'coat', colour: 'white', second: 'blue' },
  worker: { hair: 'short', clothes: 'shirt', colour: 'orange', second: 'navy', hat: 'helmet' },
  thief: { hair: 'short', clothes: 'shirt', colour: 'white', second: 'coal', extra: ['stripes', 'mask'] },
  emperor: { hair: 'topknot', clothes: 'robe', colour: 'yellow', second: 'red', hat: 'imperial', extra: ['moustache'] },
  empress: { hair: 'updo', clothes: 'robe', colour: 'red', second: 'gold', extra: ['flower'] },
  fairy: { hair: 'updo', clothes: 'robe', colour: 'pink', second: 'white', extra: ['scarf'] },
  heroine: { hair: 'ponytail', clothes: 'robe', colour: 'crimson', second: 'coal' },
  archer: { hair: 'topknot', clothes: 'robe', colour: 'leaf', second: 'bark' },
  monk: { hair: 'none', clothes: 'robe', colour: 'amber', second: 'crimson' },
  prince: { hair: 'side', hairColour: 'brownHair', clothes: 'suit', colour: 'blue', hat: '👑' },
  princess: { hair: 'long', hairColour: 'amber', clothes: 'gown', colour: 'pink', hat: '👑' },
  bride: { hair: 'long', clothes: 'gown', colour: 'white', extra: ['flower'] },
  groom: { hair: 'side', clothes: 'suit', colour: 'coal', extra: ['tie'] },
  dog: { child: true, fur: 'tan', muzzle: '#FFE3BF', ears: 'flop', hair: 'none', clothes: 'none' },
  cat: { child: true, fur: 'amber', muzzle: '#FFE9C4', ears: 'point', hair: 'none', clothes: 'none' },
  wolf: { child: true, fur: '#8F93AD', muzzle: '#E4E6F0', ears: 'point', hair: 'none', clothes: 'none' },
  fox: { child: true, fur: 'orange', muzzle: 'white', ears: 'point', hair: 'none', clothes: 'none' },
  rabbit: { child: true, fur: '#F7F3FA', muzzle: 'white', ears: 'long', hair: 'none', clothes: 'none' },
  bear: { child: true, fur: 'wood', muzzle: '#E3BC97', ears: 'round', hair: 'none', clothes: 'none' },
  monkey: { child: true, fur: 'bark', muzzle: '#F1C9A5', ears: 'side', hair: 'none', clothes: 'none' },
  pig: { child: true, fur: '#FFB3C1', muzzle: '#FF8FA6', ears: 'pig', hair: 'none', clothes: 'none' },
  sheep: { child: true, fur: '#FBE7D3', muzzle: '#FBE7D3', ears: 'wool', hair: 'none', clothes: 'none' },
} as const satisfies Record<string, Member>;
export type Who = keyof typeof cast;

/** Shapes in y-down units, with the room that they take. */
class Sheet {
  svg = '';
  #l = 1e9;
  #r = -1e9;
  #t = 1e9;
  #b = -1e9;
  room(x: number, y: number, rx: number, ry = rx) {
    this.#l = Math.min(this.#l, x - rx);
    this.#r = Math.max(this.#r, x + rx);
    this.#t = Math.min(this.#t, y - ry);
    this.#b = Math.max(this.#b, y + ry);
    return this;
  }
  raw(svg: string) {
    this.svg += svg;
    return this;
  }
  oval(x: number, y: number, rx: number, ry: number, c: Colour, more = '') {
    return this.room(x, y, rx, ry).raw(`<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${hex(c)}" ${more}/>`);
  }
  shape(d: string, c: Colour, more = '') {
    return this.raw(`<path d="${d}" fill="${hex(c)}" ${more}/>`);
  }
  line(d: string, width: number, c: Colour, more = '') {
    return this.raw(
      `<path d="${d}" fill="none" stroke="${hex(c)}" stroke-width="${width}" ${more.includes('linecap') ? '' : 'stroke-linecap="round"'} stroke-linejoin="round" ${more}/>`,
    );
  }
  limb(p: readonly (readonly [number, number])[], width: number, c: Colour) {
    for (const [x, y] of p) this.room(x, y, width / 2);
    const [a, b, e] = p.map(([x, y]) => `${+x.toFixed(1)} ${+y.toFixed(1)}`);
    return this.line(e ? `M${a}Q${b} ${e}` : `M${a}L${b}`, width, c);
  }
  art(originY: number, k: number): Art {
    const box: Box = {
      left: this.#l * k,
      right: this.#r * k,
      top: (originY - this.#t) * k,
      bottom: (originY - this.#b) * k,
    };
    return new Art(box, `<g transform="scale(${+k.toFixed(4)}) translate(0 ${-originY})">${this.svg}</g>`);
  }
}

const polar = (x: number, y: number, length: number, degrees: number, side: number): [number, number] => {
  const a = (degrees * Math.PI) / 180;
  return [x + side * Math.sin(a) * length, y + Math.cos(a) * length];
};

/** Per pose: left and right arm (upper, lower), left and right leg (upper, lower); degrees outwards from hanging down. */
const poses: Record<Pose, readonly [[number, number], [number, number], [number, number], [number, number]]> = {
  stand: [
    [16, 4],
    [16, 4],
    [2, 0],
    [2, 0],
  ],
  wave: [
    [16, 4],
    [104, 152],
    [2, 0],
    [2, 0],
  ],
  cheer: [
    [118, 156],
    [118, 156],
    [6, 0],
    [6, 0],
  ],
  hips: [
    [58, -52],
    [58, -52],
    [8, 2],
    [8, 2],
  ],
  shrug: [
    [38, 112],
    [38, 112],
    [2, 0],
    [2, 0],
  ],
  point: [
    [16, 4],
    [88, 88],
    [2, 0],
    [2, 0],
  ],
  give: [
    [16, 4],
    [40, 84],
    [2, 0],
    [2, 0],
  ],
  carry: [
    [30, -70],
    [30, -70],
    [2, 0],
    [2, 0],
  ],
  lift: [
    [112, 166],
    [112, 166],
    [22, -6],
    [22, -6],
  ],
  run: [
    [34, -96],
    [58, 146],
    [-26, -6],
    [48, -18],
  ],
  walk: [
    [28, 8],
    [28, 40],
    [16, 8],
    [20, 10],
  ],
  sit: [
    [34, 6],
    [34, 6],
    [0, 0],
    [0, 0],
  ],
  jump: [
    [104, 128],
    [104, 128],
    [44, -10],
    [44, -10],
  ],
  bow: [
    [20, -16],
    [20, -16],
    [2, 0],
    [2, 0],
  ],
  hug: [
    [70, 96],
    [70, 96],
    [2, 0],
    [2, 0],
  ],
  back: [
    [24, -60],
    [24, -60],
    [2, 0],
    [2, 0],
  ],
};

/** A figure of the cast. `height` is that of the standing figure, hat left out, whatever the pose. */
export function person(who: Who, height: number, look: Look = {}): Art {
  const m: Member = { ...cast[who], ...look, extra: [...((cast[who] as Member).extra ?? []), ...(look.extra ?? [])] };
  const child = m.child ?? false;
  const has = (x: Extra) => m.extra?.includes(x) ?? false;
  const skin: Colour = m.fur ?? 'skin',
    shade: Colour = m.fur ? darker(m.fur, 0.16) : 'skinShade';
  const colour = m.colour ?? 'blue',
    second = m.second ?? 'coal',
    hairColour = m.hairColour ?? 'hair';
  const clothes = m.clothes ?? 'shirt',
    pose = m.pose ?? 'stand',
    face = m.face ?? 'smile',
    hair = m.hair ?? 'short';
  // Lengths. The head is one for all; a child has a shorter body.
  const T = child ? 34 : 44,
    sh = child ? 17 : 20,
    hip = child ? 15 : 17,
    arm = child ? 15 : 19,
    leg = child ? 13 : 20,
    thick = child ? 12 : 13;
  const neck = 0,
    headY = -27,
    feet = T + leg * 2 + 4,
    top = headY - 42;
  const female = ['long', 'bob', 'pigtails', 'bun', 'ponytail', 'updo'].includes(hair);
  const wantHead = m.only === undefined || m.only === 'head',
    wantHair = wantHead || m.only === 'hair',
    wantBody = m.only === undefined || m.only === 'body';
  const s = new Sheet();
  let lowest = 0;

  // Hair behind the body
  const behind = () => {
    if (hair === 'long')
      s.room(0, headY + 14, 44, 48).shape(
        `M-40 ${headY - 4}C-46 ${headY + 34} -44 ${headY + 58} -34 ${headY + 62}H34C44 ${headY + 58} 46 ${headY + 34} 40 ${headY - 4}C38 ${headY - 48} -38 ${headY - 48} -40 ${headY - 4}Z`,
        darker(hairColour, 0.25),
      );
    if (hair === 'bob')
      s.room(0, headY, 42, 38).shape(
        `M-39 ${headY - 4}C-46 ${headY + 20} -42 ${headY + 34} -32 ${headY + 34}H32C42 ${headY + 34} 46 ${headY + 20} 39 ${headY - 4}C36 ${headY - 48} -36 ${headY - 48} -39 ${headY - 4}Z`,
        darker(hairColour, 0.25),
      );
    if (hair === 'pigtails')
      for (const d of [-1, 1])
        s.room(d * 46, headY + 12, 12, 22)
          .shape(
            `M${d * 34} ${headY - 4}C${d * 62} ${headY - 14} ${d * 62} ${headY + 24} ${d * 48} ${headY + 34}C${d * 46} ${headY + 18} ${d * 40} ${headY + 10} ${d * 34} ${headY + 6}Z`,
            hairColour,
          )
          .oval(d * 36, headY, 5.5, 5.5, 'yellow');
    if (hair === 'ponytail')
      s.room(30, headY - 8, 32, 34)
        .shape(
          `M14 ${headY - 34}C52 ${headY - 52} 68 ${headY - 10} 52 ${headY + 26}C50 ${headY + 4} 40 ${headY - 12} 22 ${headY - 20}Z`,
          darker(hairColour, 0.2),
        )
        .oval(19, headY - 31, 6, 6, 'red');
    if (hair === 'bun') s.oval(0, headY - 41, 15, 13, darker(hairColour, 0.12));
    if (hair === 'topknot') s.oval(0, headY - 43, 10, 10, hairColour).oval(0, headY - 35, 8, 4, 'gold');
    if (hair === 'updo') {
      s.oval(0, headY - 44, 17, 15, hairColour);
      for (const d of [-1, 1]) s.oval(d * 22, headY - 36, 12, 12, hairColour);
      s.room(0, headY + 6, 44, 41).shape(
        `M-37 ${headY - 4}C-42 ${headY + 20} -42 ${headY + 40} -36 ${headY + 46}C-30 ${headY + 30} -30 ${headY + 20} -30 ${headY}ZM37 ${headY - 4}C42 ${headY + 20} 42 ${headY + 40} 36 ${headY + 46}C30 ${headY + 30} 30 ${headY + 20} 30 ${headY}Z`,
        hairColour,
      );
    }
  };

  const body = () => {
    const [la, ra, ll, rl] = poses[pose];
    const long = clothes === 'robe' || clothes === 'gown';
    const skinLegs =
      clothes === 'none' ||
      clothes === 'dress' ||
      clothes === 'shorts' ||
      clothes === 'trunks' ||
      (clothes === 'vest' && child);
    const shoe: Colour =
      clothes === 'none'
        ? shade
        : clothes === 'trunks' || clothes === 'pyjamas'
          ? skin
          : clothes === 'suit'
            ? 'night'
            : clothes === 'dress' || clothes === 'gown'
              ? darker(colour, 0.35)
              : 'coal';
    // Legs
    for (const [side, [a, b]] of [
      [-1, ll],
      [1, rl],
    ] as const) {
      const from: [number, number] = [side * hip * 0.52, T - 3];
      if (pose === 'sit') continue;
      const knee = polar(...from, leg, a, side),
        ankle = polar(...knee, leg, b, side);
      lowest = Math.max(lowest, ankle[1] + 8.5);
      if (!long || pose === 'run' || pose === 'jump') {
        s.limb([from, knee, ankle], thick + 1, skinLegs ? skin : second);
        if (clothes === 'shorts' || clothes === 'trunks')
          s.limb([from, [(from[0] + knee[0] * 2) / 3, (from[1] + knee[1] * 2) / 3]], thick + 4, second);
      }
      s.room(ankle[0] + side * 3, ankle[1] + 3, 10.5, 6).shape(
        `M${ankle[0] - side * 7} ${ankle[1] + 8.5}V${ankle[1] + 2}Q${ankle[0] - side * 7} ${ankle[1] - 4} ${ankle[0]} ${ankle[1] - 4}Q${ankle[0] + side * 13} ${ankle[1] - 2} ${ankle[0] + side * 13.5} ${ankle[1] + 8.5}Z`,
        shoe,
      );
    }
    // Trunk
    const belly = has('belly') ? 7 : 0;
    const trunk = `M${-sh + 7} ${neck}H${sh - 7}Q${sh + 2} 1 ${sh + 1.5} 11C${sh + 1 + belly} ${T * 0.5} ${hip + 3 + belly} ${T * 0.7} ${hip + 2} ${T}Q0 ${T + 4} ${-hip - 2} ${T}C${-hip - 3 - belly} ${T * 0.7} ${-sh - 1 - belly} ${T * 0.5} ${-sh - 1.5} 11Q${-sh - 2} 1 ${-sh + 7} ${neck}Z`;
    s.room(0, T / 2, sh + 2 + belly, T / 2 + 2);
    if (!long && clothes !== 'dress')
      s.shape(
        `M${-hip - 2} ${T - 7}H${hip + 2}V${T + 1}Q${hip} ${T + 7} 0 ${T + 6}Q${-hip} ${T + 7} ${-hip - 2} ${T + 1}Z`,
        skinLegs && clothes === 'vest' ? 'white' : clothes === 'none' ? skin : second,
      );
    s.shape(trunk, clothes === 'trunks' ? skin : clothes !== 'none' ? colour : m.ears === 'wool' ? 'white' : skin);
    if (clothes === 'none') {
      if (m.ears === 'wool')
        for (const [x, y, r] of [
          [-17, 6, 9],
          [17, 6, 9],
          [-20, 18, 9],
          [20, 18, 9],
          [-16, 30, 9],
          [16, 30, 9],
          [0, 33, 9],
          [-6, 12, 9],
          [6, 22, 9],
        ] as const)
          s.oval(x, y, r, r, 'white');
      else
        s.raw(
          `<ellipse cx="0" cy="${T * 0.56}" rx="${hip * 0.72}" ry="${T * 0.42}" fill="${hex(m.muzzle ?? 'white')}"/>`,
        );
    }
    if (clothes === 'trunks') s.shape(`M${-hip - 3} ${T - 9}H${hip + 3}L${hip + 2} ${T + 3}H${-hip - 2}Z`, second);
    if (has('stripes'))
      for (const y of [9, 18, 27, 36])
        if (y < T - 2) s.line(`M${-sh + 1} ${y}Q0 ${y + 3} ${sh - 1} ${y}`, 4, 'coal', 'stroke-linecap="butt"');
    if (clothes === 'dress') {
      const hem = T + leg * (child ? 0.75 : 0.8),
        w = hip + (child ? 13 : 14);
      s.room(0, hem - 4, w + 1, 6)
        .shape(
          `M${-hip} ${T * 0.55}C${-hip - 4} ${T * 0.8} ${-w} ${hem - 14} ${-w} ${hem - 3}Q0 ${hem + 6} ${w} ${hem - 3}C${w} ${hem - 14} ${hip + 4} ${T * 0.8} ${hip} ${T * 0.55}Z`,
          colour,
        )
        .line(
          `M${-w + 1.5} ${hem - 6}Q0 ${hem + 3} ${w - 1.5} ${hem - 6}`,
          3.5,
          lighter(colour, 0.45),
          'stroke-linecap="butt"',
        )
        .shape(`M${-hip - 1} ${T * 0.5}H${hip + 1}V${T * 0.64}H${-hip - 1}Z`, darker(colour, 0.2));
    }
    if (long) {
      const hem = feet - 6,
        w = hip + (clothes === 'gown' ? 24 : 13);
      s.room(0, hem, w, 5).shape(
        `M${-hip - 1} ${T * 0.55}C${-hip - 5} ${T} ${-w} ${hem - 22} ${-w} ${hem}Q0 ${hem + 8} ${w} ${hem}C${w} ${hem - 22} ${hip + 5} ${T} ${hip + 1} ${T * 0.55}Z`,
        colour,
      );
      if (clothes === 'robe')
        s.line(`M-12 ${neck + 1}L6 ${T * 0.5}`, 5, second, 'stroke-linecap="butt"')
          .line(`M12 ${neck + 1}L-3 ${T * 0.36}`, 5, second, 'stroke-linecap="butt"')
          .shape(`M${-hip - 3.5} ${T * 0.52}H${hip + 3.5}V${T * 0.74}H${-hip - 3.5}Z`, second)
          .line(`M0 ${T * 0.78}V${hem + 1}`, 2.5, darker(colour, 0.16));
      else
        s.line(
          `M${-w + 2} ${hem - 5}Q0 ${hem + 4} ${w - 2} ${hem - 5}`,
          4,
          lighter(colour, 0.5),
          'stroke-linecap="butt"',
        ).shape(
          `M${-hip - 2} ${T * 0.5}H${hip + 2}V${T * 0.64}H${-hip - 2}Z`,
          clothes === 'gown' && colour === 'white' ? 'smoke' : darker(colour, 0.15),
        );
    }
    if (clothes === 'suit' || clothes === 'coat') {
      s.shape(`M-9 ${neck}H9L0 ${T * 0.55}Z`, clothes === 'coat' ? second : 'white')
        .line(`M-10 ${neck + 1}L0 ${T * 0.55}L10 ${neck + 1}`, 3, darker(colour, colour === 'white' ? 0.14 : 0.3))
        .line(`M0 ${T * 0.55}V${T + 1}`, 2, darker(colour, colour === 'white' ? 0.14 : 0.3));
      if (clothes === 'coat')
        s.shape(
          `M${-hip - 2} ${T - 4}L${-hip - 5} ${T + leg * 0.8}H-1.5V${T - 4}ZM${hip + 2} ${T - 4}L${hip + 5} ${T + leg * 0.8}H1.5V${T - 4}Z`,
          colour,
        );
    }
    if (clothes === 'pyjamas') {
      s.line(`M0 ${neck + 6}V${T}`, 2, lighter(colour, 0.6));
      for (const y of [10, 20, 30]) s.raw(`<circle cx="4" cy="${y}" r="2" fill="#fff"/>`);
      s.line(`M-9 ${neck + 1}L0 ${neck + 9}L9 ${neck + 1}`, 4, lighter(colour, 0.5));
    }
    if (has('tie')) s.shape(`M-3.5 ${neck}H3.5L5 ${T * 0.42}L0 ${T * 0.54}L-5 ${T * 0.42}Z`, 'red');
    if (clothes === 'shirt' || clothes === 'shorts')
      s.shape(`M-8 ${neck - 0.5}Q0 ${neck + 9} 8 ${neck - 0.5}Z`, shade).line(
        `M-9 ${neck}Q0 ${neck + 11} 9 ${neck}`,
        2.6,
        lighter(colour, 0.4),
      );
    if (clothes === 'vest') s.shape(`M-10 ${neck - 0.5}Q0 ${neck + 16} 10 ${neck - 0.5}Z`, skin);
    if (has('apron')) s.shape(`M-11 ${T * 0.3}H11V${T * 0.55}L17 ${T + 12}H-17L-11 ${T * 0.55}Z`, 'white');
    if (has('badge')) s.oval(9, T * 0.34, 4, 4, 'gold');
    // Sitting: short legs towards the viewer, the soles in front
    if (pose === 'sit')
      for (const side of [-1, 1]) {
        const x = side * (hip * 0.5 + 8),
          y = T + 9;
        s.limb(
          [
            [side * hip * 0.5, T - 3],
            [x, y - 3],
          ],
          thick + 5,
          clothes === 'dress' || long
            ? colour
            : skinLegs && clothes !== 'trunks' && clothes !== 'shorts'
              ? skin
              : second,
        );
        if (clothes === 'trunks' || clothes === 'shorts')
          s.limb(
            [
              [x - side * 2, y - 6],
              [x, y - 2],
            ],
            thick + 1,
            skin,
          );
        s.oval(x, y, 10, 11, shoe).raw(
          `<ellipse cx="${x}" cy="${y}" rx="6.5" ry="7.5" fill="${hex(lighter(shoe, 0.22))}"/>`,
        );
        lowest = T + 20;
      }
    // Arms
    const hands: [number, number][] = [];
    const sleeve: Colour =
      clothes === 'none' || clothes === 'trunks' || clothes === 'vest'
        ? skin
        : colour === 'white'
          ? 'smoke'
          : darker(colour, 0.12);
    const longSleeve =
      clothes === 'suit' ||
      clothes === 'coat' ||
      clothes === 'robe' ||
      clothes === 'pyjamas' ||
      (!child && clothes === 'shirt');
    for (const [side, [a, b]] of [
      [-1, la],
      [1, ra],
    ] as const) {
      const from: [number, number] = [side * (sh - 3), 8];
      // A raised arm is drawn longer, or the large head would hide it.
      const reach = arm * (b > 100 ? 1.62 : b > 80 ? 1.25 : 1);
      const elbow = polar(...from, reach, a, side),
        hand = polar(...elbow, reach, b, side);
      hands.push(hand);
      if (pose === 'back') {
        s.limb([from, elbow], thick - 1, sleeve);
        continue;
      }
      s.limb([from, elbow, hand], thick - 1.5, longSleeve ? sleeve : skin);
      if (clothes === 'robe') {
        const mid = polar(...elbow, arm * 0.55, b, side);
        s.limb([elbow, mid], thick + 6, sleeve);
      }
      if (!longSleeve && sleeve !== skin) s.limb([from, polar(...from, arm * 0.45, a, side)], thick + 1, sleeve);
      s.oval(+hand[0].toFixed(1), +hand[1].toFixed(1), 6.6, 6.6, skin);
    }
    if (has('scarf'))
      s.room(0, T, 47, 40).line(
        `M-${sh + 22} ${T + 26}C-46 ${T - 6} -30 2 0 6C30 2 46 ${T - 6} ${sh + 22} ${T + 26}`,
        6,
        '#9BE4FA',
      );
    if (has('beads')) s.line(`M-11 ${neck + 2}Q0 ${T * 0.62} 11 ${neck + 2}`, 3, 'crimson', 'stroke-dasharray=".1 5"');
    if (m.hold) {
      const size = 46,
        [x, y] = hands[1]!;
      const art = draw(m.hold, size).at(x + 2, -(y - size * 0.3));
      s.room(x + 2, y - size * 0.3, art.width / 2, art.height / 2)
        .raw(art.svg)
        .oval(+x.toFixed(1), +y.toFixed(1), 6.6, 6.6, skin);
    }
  };

  const head = () => {
    if (!m.fur && wantBody) s.raw(`<rect x="-7" y="-8" width="14" height="13" rx="5" fill="${hex(shade)}"/>`);
    const y = headY,
      inner: Colour = m.ears === 'pig' || m.ears === 'long' ? 'blush' : (m.muzzle ?? 'blush');
    for (const d of [-1, 1]) {
      if (!m.ears) s.oval(d * 33, y + 5, 7, 7.5, skin).oval(d * 33.5, y + 5.5, 3.6, 4, shade);
      if (m.ears === 'point')
        s.room(d * 23, y - 34, 14, 17)
          .shape(
            `M${d * 9} ${y - 30}L${d * 31} ${y - 50}Q${d * 36} ${y - 50} ${d * 36} ${y - 44}L${d * 33} ${y - 12}Z`,
            skin,
          )
          .shape(`M${d * 17} ${y - 31}L${d * 30} ${y - 43}L${d * 29} ${y - 20}Z`, inner);
      if (m.ears === 'round') s.oval(d * 28, y - 24, 12, 12, skin).oval(d * 28, y - 24, 7, 7, inner);
      if (m.ears === 'side') s.oval(d * 36, y + 1, 11, 12, skin).oval(d * 36, y + 1, 6, 7, inner);
      if (m.ears === 'long') s.oval(d * 14, y - 50, 9, 25, skin).oval(d * 14, y - 48, 4.5, 18, inner);
      if (m.ears === 'pig')
        s.room(d * 25, y - 32, 13, 14).shape(
          `M${d * 12} ${y - 30}L${d * 34} ${y - 42}L${d * 33} ${y - 16}Z`,
          'muzzle' in m ? m.muzzle! : skin,
          `stroke="${hex(m.muzzle ?? skin)}" stroke-width="5" stroke-linejoin="round"`,
        );
      if (m.ears === 'wool') s.oval(d * 38, y - 2, 12, 7, shade);
    }
    s.room(0, headY, 34, 33).shape(
      `M-33.5 ${headY - 5}C-33.5 ${headY - 28} -19 ${headY - 34} 0 ${headY - 34}C19 ${headY - 34} 33.5 ${headY - 28} 33.5 ${headY - 5}C33.5 ${headY + 20} 19 ${headY + 31} 0 ${headY + 31}C-19 ${headY + 31} -33.5 ${headY + 20} -33.5 ${headY - 5}Z`,
      face === 'sick' ? mix(skin, '#A8E07A', 0.45) : face === 'hot' ? mix(skin, 'red', 0.25) : skin,
    );
    if (m.ears === 'wool')
      for (const [x, dy, r] of [
        [-30, -16, 11],
        [-18, -29, 13],
        [0, -33, 14],
        [18, -29, 13],
        [30, -16, 11],
        [-8, -22, 10],
        [8, -22, 10],
      ] as const)
        s.oval(x, y + dy, r, r, 'white');
    else if (m.ears === 'side')
      s.shape(
        `M0 ${y - 8}C8 ${y - 20} 28 ${y - 16} 27 ${y + 2}C30 ${y + 20} 18 ${y + 28} 0 ${y + 28}C-18 ${y + 28} -30 ${y + 20} -27 ${y + 2}C-28 ${y - 16} -8 ${y - 20} 0 ${y - 8}Z`,
        m.muzzle ?? 'white',
      );
    else if (m.ears)
      s.raw(
        `<ellipse cx="0" cy="${y + 16}" rx="${m.ears === 'pig' ? 11 : 17}" ry="${m.ears === 'pig' ? 8 : 13}" fill="${hex(m.muzzle ?? 'white')}"/>`,
      );
    if (m.ears === 'pig')
      for (const d of [-1, 1]) s.raw(`<ellipse cx="${d * 4}" cy="${y + 14}" rx="2" ry="3" fill="${hex('crimson')}"/>`);
    if (m.ears === 'flop')
      for (const d of [-1, 1])
        s.room(d * 36, y - 6, 8, 22).shape(
          `M${d * 16} ${y - 32}C${d * 40} ${y - 36} ${d * 50} ${y - 4} ${d * 40} ${y + 14}C${d * 32} ${y + 16} ${d * 30} ${y - 8} ${d * 16} ${y - 32}Z`,
          darker(m.fur ?? 'tan', 0.32),
        );
    if (face !== 'none') features();
    if (m.ears && m.ears !== 'pig')
      s.shape(
        `M-5 ${y + 8}Q0 ${y + 5.5} 5 ${y + 8}Q4 ${y + 13.5} 0 ${y + 13.5}Q-4 ${y + 13.5} -5 ${y + 8}Z`,
        m.ears === 'long' || m.ears === 'wool' ? 'rose' : 'ink',
      );
  };

  const features = () => {
    const y = headY + 3,
      ink: Colour = 'ink';
    const dots = (r = 1) => {
      for (const d of [-1, 1])
        s.raw(
          `<ellipse cx="${d * 13.5}" cy="${y}" rx="${4.2 * r}" ry="${5.6 * r}" fill="${hex(ink)}"/><circle cx="${d * 13.5 - 1.3}" cy="${y - 2.2}" r="${1.7 * r}" fill="#fff"/>`,
        );
    };
    const arcs = (up: boolean) => {
      for (const d of [-1, 1])
        s.line(
          `M${d * 13.5 - 5.5} ${y + (up ? 2 : -1)}Q${d * 13.5} ${y + (up ? -6 : 6)} ${d * 13.5 + 5.5} ${y + (up ? 2 : -1)}`,
          3,
          ink,
        );
    };
    const wide = () => {
      for (const d of [-1, 1])
        s.raw(
          `<circle cx="${d * 13.5}" cy="${y - 1}" r="7.6" fill="#fff"/><circle cx="${d * 13.5}" cy="${y - 1}" r="3.4" fill="${hex(ink)}"/>`,
        );
    };
    const brows = (inner: number, outer: number) => {
      if (m.ears && inner >= 0 && inner < 1) return;
      for (const d of [-1, 1])
        s.line(
          `M${d * 8.5} ${y - 11.5 + inner}Q${d * 14} ${y - 14.5 + (inner + outer) / 2} ${d * 19} ${y - 11 + outer}`,
          female ? 2.3 : 3,
          hairColour === 'hairGrey' ? 'stone' : 'hair',
        );
    };
    const mouth = (d: string) => s.line(d, 2.8, ink);
    const open = (w: number, h: number, my = headY + 14) =>
      s
        .shape(`M${-w} ${my}Q0 ${my + 3} ${w} ${my}Q${w} ${my + h} 0 ${my + h}Q${-w} ${my + h} ${-w} ${my}Z`, '#8E2340')
        .shape(
          `M${-w * 0.55} ${my + h * 0.82}Q0 ${my + h * 0.35} ${w * 0.55} ${my + h * 0.82}Q0 ${my + h * 1.06} ${-w * 0.55} ${my + h * 0.82}Z`,
          '#FF8590',
        );
    const round = (r: number) => s.raw(`<ellipse cx="0" cy="${headY + 19}" rx="${r}" ry="${r * 1.2}" fill="#8E2340"/>`);
    const frown = () => mouth(`M-6.5 ${headY + 20}Q0 ${headY + 13} 6.5 ${headY + 20}`);
    const blush = (o = 0.65) => {
      for (const d of [-1, 1])
        s.raw(`<ellipse cx="${d * 22.5}" cy="${headY + 13}" rx="6" ry="4" fill="${hex('blush')}" opacity="${o}"/>`);
    };
    blush(face === 'shy' || face === 'love' ? 1 : 0.65);
    if (has('darkEyes'))
      for (const d of [-1, 1])
        s.raw(`<ellipse cx="${d * 13.5}" cy="${y + 2}" rx="9" ry="8.5" fill="#8D7BA8" opacity=".75"/>`);
    switch (face) {
      case 'smile':
        dots();
        brows(0.5, 0);
        mouth(`M-7 ${headY + 15.5}Q0 ${headY + 22.5} 7 ${headY + 15.5}`);
        break;
      case 'mouthless':
        dots();
        brows(0.5, 0);
        break;
      case 'calm':
        dots();
        brows(0, 0);
        mouth(`M-5 ${headY + 17}H5`);
        break;
      case 'happy':
        arcs(true);
        brows(-2, 0);
        open(9.5, 11);
        break;
      case 'sad':
        dots();
        brows(-2.5, 1.5);
        frown();
        break;
      case 'cry':
        arcs(false);
        brows(-3, 2);
        for (const d of [-1, 1])
          s.line(
            `M${d * 14.5} ${y + 4}C${d * 18} ${y + 12} ${d * 17} ${y + 18} ${d * 18} ${y + 24}`,
            5,
            'cyan',
            'opacity=".85"',
          );
        open(8, 10, headY + 15);
        break;
      case 'angry':
        dots();
        brows(3.5, -3);
        frown();
        break;
      case 'shock':
        wide();
        brows(-4, -3);
        round(6);
        break;
      case 'sleep':
        arcs(false);
        brows(0, 1);
        round(3);
        break;
      case 'wink':
        s.raw(
          `<ellipse cx="-13.5" cy="${y}" rx="4.2" ry="5.6" fill="${hex(ink)}"/><circle cx="-14.8" cy="${y - 2.2}" r="1.7" fill="#fff"/>`,
        ).line(`M8 ${y + 1}Q13.5 ${y - 5} 19 ${y + 1}`, 3, ink);
        brows(0, 0);
        mouth(`M-7 ${headY + 15.5}Q1 ${headY + 23} 8 ${headY + 14}`);
        break;
      case 'love':
        for (const d of [-1, 1]) s.raw(draw('❤️', 15).at(d * 13.5, -y).svg);
        open(8.5, 9);
        break;
      case 'strain':
        for (const d of [-1, 1]) s.line(`M${d * 18.5} ${y - 5}L${d * 9.5} ${y}L${d * 18.5} ${y + 5}`, 3, ink);
        s.raw(
          `<rect x="-9" y="${headY + 13}" width="18" height="9" rx="4" fill="#fff" stroke="${hex(ink)}" stroke-width="2"/><path d="M-3 ${headY + 13}v9M3 ${headY + 13}v9" stroke="${hex(ink)}" stroke-width="1.4"/>`,
        );
        break;
      case 'worry':
        dots(0.9);
        brows(-3, 1.5);
        mouth(`M-8 ${headY + 18}q3 -4 5.3 0t5.3 0t5.3 0`);
        s.raw(draw('💧', 13).at(29, -(headY - 10)).svg);
        break;
      case 'sick':
        arcs(false);
        brows(-2, 2);
        mouth(`M-8 ${headY + 18}q3 -4 5.3 0t5.3 0t5.3 0`);
        break;
      case 'hot':
        arcs(false);
        brows(-2, 2);
        open(7, 9, headY + 14);
        s.raw(draw('💧', 12).at(27, -(headY - 6)).svg).raw(draw('💧', 10).at(-27, -(headY + 2)).svg);
        break;
      case 'sly':
        for (const d of [-1, 1])
          s.raw(
            `<path d="M${d * 13.5 - 5} ${y - 1}H${d * 13.5 + 5}A5 5.6 0 0 1 ${d * 13.5 - 5} ${y - 1}Z" fill="${hex(ink)}"/>`,
          );
        brows(2.5, -2);
        mouth(`M-7 ${headY + 17}Q2 ${headY + 22} 9 ${headY + 13}`);
        break;
      case 'shy':
        arcs(true);
        brows(-1, 1);
        mouth(`M-4 ${headY + 16}Q0 ${headY + 20} 4 ${headY + 16}`);
        break;
      case 'whistle':
        arcs(true);
        brows(-2, 0);
        round(3.4);
        break;
    }
    if (has('spots'))
      for (const [x, yy] of [
        [-20, 6],
        [-4, -8],
        [9, 9],
        [21, 8],
        [-10, 12],
        [3, -14],
      ] as const)
        s.raw(`<circle cx="${x}" cy="${headY + yy}" r="2.6" fill="#E8574F"/>`);
    if (has('mask'))
      s.shape(`M-34 ${y - 9}Q0 ${y - 14} 34 ${y - 9}V${y + 7}Q0 ${y + 11} -34 ${y + 7}Z`, 'coal').raw(
        [-1, 1]
          .map(
            (d) =>
              `<ellipse cx="${d * 13.5}" cy="${y - 1}" rx="8" ry="6" fill="#fff"/><circle cx="${d * 13.5 + 1.5}" cy="${y - 1}" r="3.6" fill="${hex(ink)}"/>`,
          )
          .join(''),
      );
    if (has('glasses'))
      s.raw(
        [-1, 1]
          .map(
            (d) =>
              `<circle cx="${d * 13.5}" cy="${y}" r="10" fill="#fff" fill-opacity=".28" stroke="${hex('coal')}" stroke-width="2.4"/>`,
          )
          .join(''),
      ).line(`M-3.5 ${y - 1}Q0 ${y - 3} 3.5 ${y - 1}`, 2.4, 'coal');
    const grey: Colour = hairColour === 'hairGrey' ? 'hairGrey' : 'hair';
    if (has('moustache'))
      s.shape(
        `M0 ${headY + 10}C4 ${headY + 8} 12 ${headY + 10} 15 ${headY + 17}C9 ${headY + 17.5} 3 ${headY + 17} 0 ${headY + 14}C-3 ${headY + 17} -9 ${headY + 17.5} -15 ${headY + 17}C-12 ${headY + 10} -4 ${headY + 8} 0 ${headY + 10}Z`,
        grey,
      );
    if (has('beard'))
      s.shape(
        `M-31 ${headY + 6}C-30 ${headY + 44} 30 ${headY + 44} 31 ${headY + 6}C24 ${headY + 14} 14 ${headY + 12} 0 ${headY + 12}C-14 ${headY + 12} -24 ${headY + 14} -31 ${headY + 6}Z`,
        grey,
      ).shape(`M-8 ${headY + 18}Q0 ${headY + 26} 8 ${headY + 18}Z`, '#8E2340');
  };

  // Hair in front
  const front = () => {
    const c = hairColour,
      y = headY;
    if (hair === 'none') return;
    if (hair === 'balding') {
      for (const d of [-1, 1])
        s.room(d * 34, y - 6, 7, 14).shape(
          `M${d * 29} ${y - 20}C${d * 42} ${y - 20} ${d * 42} ${y + 4} ${d * 34} ${y + 8}C${d * 32} ${y - 2} ${d * 30} ${y - 8} ${d * 29} ${y - 20}Z`,
          c,
        );
      s.room(0, y - 35, 8, 6).line(`M-6 ${y - 34}q5 -7 10 -2`, 3, c);
      return;
    }
    s.room(0, y - 18, 38, 25);
    const outer = `M-36.5 ${y + 3}C-42 ${y - 30} -22 ${y - 42} 1 ${y - 42}C25 ${y - 42} 42 ${y - 28} 36.5 ${y + 3}`;
    if (hair === 'short')
      s.shape(
        `${outer}C35 ${y - 4} 33 ${y - 10} 28 ${y - 16}C14 ${y - 13} -2 ${y - 15} -12 ${y - 22}C-16 ${y - 16} -24 ${y - 13} -29 ${y - 12}C-33 ${y - 8} -35 ${y - 3} -36.5 ${y + 3}Z`,
        c,
      );
    if (hair === 'tuft')
      s.room(4, y - 44, 14, 8)
        .shape(`M-8 ${y - 39}C-6 ${y - 52} 8 ${y - 54} 17 ${y - 50}C11 ${y - 48} 11 ${y - 43} 14 ${y - 38}Z`, c)
        .shape(
          `${outer}C35 ${y - 4} 33 ${y - 9} 29 ${y - 15}L21 ${y - 13}L15 ${y - 19}L5 ${y - 13}L-4 ${y - 20}L-14 ${y - 12}L-21 ${y - 17}L-29 ${y - 11}C-33 ${y - 8} -35 ${y - 3} -36.5 ${y + 3}Z`,
          c,
        );
    if (hair === 'side')
      s.shape(
        `${outer}C35 ${y - 4} 33 ${y - 10} 30 ${y - 14}C10 ${y - 14} -8 ${y - 18} -17 ${y - 27}C-20 ${y - 20} -26 ${y - 15} -30 ${y - 13}C-33 ${y - 8} -35 ${y - 3} -36.5 ${y + 3}Z`,
        c,
      ).line(`M-16 ${y - 27}C-10 ${y - 33} 4 ${y - 36} 14 ${y - 34}`, 2.2, lighter(c, 0.25));
    if (hair === 'curly')
      for (const [x, yy, r] of [
        [-34, -8, 12],
        [-30, -24, 14],
        [-16, -38, 15],
        [2, -42, 16],
        [19, -38, 15],
        [31, -25, 14],
        [35, -9, 12],
        [-8, -26, 12],
        [10, -27, 12],
      ] as const)
        s.oval(x, y + yy, r, r, c);
    if (['long', 'bob', 'pigtails', 'bun', 'ponytail', 'updo', 'topknot'].includes(hair)) {
      const parting = hair === 'long' || hair === 'updo' ? 0 : -9;
      if (hair === 'topknot')
        s.shape(`${outer}C34 ${y - 14} 20 ${y - 25} 0 ${y - 25}C-20 ${y - 25} -34 ${y - 14} -36.5 ${y + 3}Z`, c);
      else
        s.shape(
          `${outer}C35 ${y - 6} 31 ${y - 12} 26 ${y - 14}C14 ${y - 15} ${parting + 6} ${y - 20} ${parting} ${y - 29}C${parting - 6} ${y - 19} -20 ${y - 13} -28 ${y - 10}C-33 ${y - 7} -35 ${y - 3} -36.5 ${y + 3}Z`,
          c,
        );
      s.line(`M-24 ${y - 30}Q-12 ${y - 38} 2 ${y - 38}`, 2.4, lighter(c, 0.28));
    }
    if (hair === 'updo')
      s.raw(draw('🌸', 15).at(-25, -(y - 34)).svg)
        .raw(
          `<path d="M14 ${y - 50}L34 ${y - 56}" stroke="${hex('gold')}" stroke-width="3" stroke-linecap="round"/><circle cx="36" cy="${y - 56}" r="4" fill="${hex('red')}"/>`,
        )
        .room(36, y - 56, 4);
    if (has('flower')) s.raw(draw('🌺', 20).at(27, -(y - 27)).svg).room(27, y - 27, 10);
  };

  const hat = () => {
    const y = headY;
    if (!m.hat) return;
    if (m.hat === 'imperial') {
      s.room(0, y - 30, 46, 24)
        .shape(`M-24 ${y - 46}H24L27 ${y - 26}Q0 ${y - 32} -27 ${y - 26}Z`, 'night')
        .line(`M-26 ${y - 28}Q0 ${y - 34} 26 ${y - 28}`, 5, 'gold', 'stroke-linecap="butt"')
        .oval(0, y - 38, 5, 5, 'red')
        .shape(`M-44 ${y - 54}H44L40 ${y - 45}H-40Z`, 'night')
        .line(`M-40 ${y - 45.5}H40`, 3, 'gold');
      for (const x of [-38, -29, 29, 38])
        s.line(`M${x} ${y - 42}V${y - 14}`, 4.4, x % 2 ? 'red' : 'gold', 'stroke-dasharray=".1 6.5"');
    } else if (m.hat === 'helmet')
      s.room(0, y - 30, 42, 20)
        .shape(`M-37 ${y - 15}C-38 ${y - 58} 38 ${y - 58} 37 ${y - 15}Z`, 'yellow')
        .shape(`M-7 ${y - 48}H7V${y - 17}H-7Z`, 'amber')
        .line(`M-39 ${y - 15}Q0 ${y - 20} 39 ${y - 15}`, 6, 'amber');
    else if (m.hat === 'cap')
      s.room(4, y - 30, 46, 20)
        .shape(
          `M-37 ${y - 14}C-38 ${y - 56} 38 ${y - 56} 37 ${y - 14}Q0 ${y - 22} -37 ${y - 14}Z`,
          second === 'coal' ? 'red' : second,
        )
        .line(`M4 ${y - 16}Q30 ${y - 20} 47 ${y - 11}`, 7, darker(second === 'coal' ? 'red' : second, 0.25));
    else if (m.hat === 'chef') {
      for (const [x, dy, r] of [
        [-22, -50, 15],
        [0, -56, 18],
        [22, -50, 15],
      ] as const)
        s.oval(x, y + dy, r, r, 'white');
      s.shape(`M-28 ${y - 50}H28L30 ${y - 20}Q0 ${y - 28} -30 ${y - 20}Z`, 'white').line(
        `M-29 ${y - 22}Q0 ${y - 30} 29 ${y - 22}`,
        5,
        'lilac',
        'stroke-linecap="butt"',
      );
    } else if (m.hat === 'straw')
      s.oval(0, y - 18, 58, 12, 'tan')
        .room(0, y - 34, 30, 16)
        .shape(`M-30 ${y - 20}C-30 ${y - 58} 30 ${y - 58} 30 ${y - 20}Q0 ${y - 12} -30 ${y - 20}Z`, 'amber')
        .line(`M-30 ${y - 24}Q0 ${y - 16} 30 ${y - 24}`, 5, 'red', 'stroke-linecap="butt"');
    else {
      const crown = m.hat === '👑',
        art = draw(m.hat, 10).fit({ width: crown ? 50 : 74 });
      const up = -(headY - (crown ? 34 : 22)) + art.height / 2 - 4;
      s.raw(art.at(0, up).svg).room(0, -up, art.width / 2, art.height / 2);
    }
  };

  if (m.only === 'hat') hat();
  else {
    if (wantHair) behind();
    if (wantBody) body();
    if (wantHead) head();
    if (wantHair) {
      front();
      if (m.only !== 'hair') hat();
    }
  }
  const standing = feet + 5 - top;
  // Whoever does not jump stands or sits on the same ground.
  const ground = feet + 4.5,
    drop = wantBody && pose !== 'jump' ? ground - lowest : 0;
  return s.art((top + feet + 5) / 2 - drop, height / standing);
}
